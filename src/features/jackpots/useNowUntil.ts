import { useState } from 'react'
import { useNow } from '@/core/base/useNow'

/** The time, which moves on second by second until a moment in milliseconds has passed, and then stands still. */
export function useNowUntil(moment: number) {
  const [tickMs, setTickMs] = useState<number>()
  const now = useNow(tickMs)
  const wanted = moment > now ? 1000 : undefined
  if (wanted !== tickMs) setTickMs(wanted)
  return now
}
