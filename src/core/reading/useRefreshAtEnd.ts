import { useEffect, useEffectEvent, useRef } from 'react'
import { useNow } from '@/core/base/time/useNow'

/** The clocks may differ by as much, and what is asked too early is as it was. */
const LATE_MS = 3000

/** Reads anew when the end of what is on screen, in milliseconds, has passed. What was over before stays as it is. */
export function useRefreshAtEnd(endsAt: number, refresh: () => unknown) {
  const dueAt = endsAt + LATE_MS
  const isOver = useNow(undefined, dueAt) >= dueAt
  const wasOver = useRef(isOver)
  const run = useEffectEvent(() => void refresh())

  useEffect(() => {
    if (isOver && !wasOver.current) run()
    wasOver.current = isOver
  }, [isOver])
}
