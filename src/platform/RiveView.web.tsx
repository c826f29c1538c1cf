import { lazy, Suspense } from 'react'
import type { RiveViewProps } from './RiveView.types'

// The player is large, and most visits show no animation.
const RivePlayer = lazy(async () => ({ default: (await import('./RivePlayer.web')).RivePlayer }))

/** Shows nothing until its file has loaded, nor when that fails. */
export const RiveView = (props: RiveViewProps) => (
  <Suspense>
    <RivePlayer {...props} />
  </Suspense>
)
