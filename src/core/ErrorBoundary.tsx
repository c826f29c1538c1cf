import { Component, type ReactNode } from 'react'
import { createLogger } from '@/base/createLogger'

type Props = {
  children: ReactNode
  renderFallback: (reset: () => void) => ReactNode
  /** What is drawn; once it has changed, it gets another try. */
  content?: unknown
}
type State = { hasFailed: boolean; content?: unknown }

const logger = createLogger('💥 Render')

/** Shows a way on where the screens below it could not be drawn. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })
  static getDerivedStateFromProps = ({ content }: Props, state: State) =>
    content === state.content ? null : { hasFailed: false, content }

  componentDidCatch(error: unknown) {
    logger.error('A screen could not be drawn:', error)
  }

  render() {
    const { children, renderFallback } = this.props
    return this.state.hasFailed ? renderFallback(() => this.setState({ hasFailed: false })) : children
  }
}
