import { useEffect, useEffectEvent, useRef } from 'react'
import { useNow } from '@/base/time/useNow'

/**
 * How long after each moment to read. Clocks differ and the back end may be late, so a first answer may still show the
 * old state; after three tries it ends.
 */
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
