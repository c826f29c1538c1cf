import { lazy, Suspense } from 'react'
import type { LottieViewProps } from './LottieView.types'

// The player is large, and most visits show no animation.
const LottiePlayer = lazy(async () => ({ default: (await import('./LottiePlayer.web')).LottiePlayer }))

export const LottieView = (props: LottieViewProps) => (
  <Suspense>
    <LottiePlayer {...props} />
  </Suspense>
)
