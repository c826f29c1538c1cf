import { Component, type ReactNode } from 'react'
import { createLogger } from './base/createLogger'

type Props = { children: ReactNode; renderFallback: (reset: () => void) => ReactNode }

const logger = createLogger('💥 Render')

/** Shows a way on where the screens below it could not be drawn. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    logger.error('A screen could not be drawn:', error)
  }

  render() {
    const { children, renderFallback } = this.props
    return this.state.hasFailed ? renderFallback(() => this.setState({ hasFailed: false })) : children
  }
}
