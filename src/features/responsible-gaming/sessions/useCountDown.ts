import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { BLOCKING_ROUTE_NAMES } from '@/core/screens/routeNames'
import { useIsRouteOpen } from '@/core/screens/useIsRouteOpen'
import { useAppState } from '@/core/session/presence/useAppState'

/** Ten seconds until the end; they stand still while another screen covers this one, or there is nothing to see yet. */
export function useCountDown(onEnd: () => void, isRunning = true) {
  const [seconds, setSeconds] = useState(10)
  const isFocused = useIsFocused()
  // These screens may stay for hours. A player who is leaving must not stay logged in for so long.
  const isAppClosed = useIsRouteOpen(BLOCKING_ROUTE_NAMES)
  const isCounting = isRunning && (isFocused || isAppClosed)
  // Phones stop the timers of a hidden app, and may end it. A logout that waited for them would be lost.
  const isHidden = useAppState() === 'background'
  const isOver = seconds === 0 || (isRunning && isHidden)
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    if (!isCounting) return undefined
    const timer = setInterval(() => setSeconds(left => Math.max(left - 1, 0)), 1000)
    return () => clearInterval(timer)
  }, [isCounting])
  useEffect(() => {
    if (isOver) end()
  }, [isOver])
  return seconds
}
