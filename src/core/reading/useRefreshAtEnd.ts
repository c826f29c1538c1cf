import { useEffect, useEffectEvent, useRef } from 'react'
import { useNow } from '@/core/base/time/useNow'

/** What is asked too early is as it was: the clocks may differ, and the back end may be late. The third try is the last. */
const LATE_MS = [3000, 30_000, 300_000]

/** Reads anew when something on screen begins or ends, at moments in milliseconds. What was over before stays as it is. */
export function useRefreshAtEnd(moments: readonly number[], refresh: () => unknown) {
  const dueAt = moments.flatMap(moment => LATE_MS.map(late => moment + late))
  const now = useNow(undefined, now => Math.min(...dueAt.filter(due => due > now)))
  const lookedAt = useRef(now)

  const look = useEffectEvent(() => {
    const isDue = dueAt.some(due => due > lookedAt.current && due <= now)
    lookedAt.current = now
    if (isDue) refresh()
  })
  useEffect(() => look(), [now])
}
