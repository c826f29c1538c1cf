import { useEffect, useState } from 'react'

const TICK_MS = 60_000

/** How long ago something was read, by the phone's clock as reads note it. It is renewed each minute and with each read. */
export function useSecondsSince(readAt: number) {
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const update = () => setNow(Date.now())
    update()
    const timer = setInterval(update, TICK_MS)
    return () => clearInterval(timer)
  }, [readAt])
  return Math.max(Math.trunc((now - readAt) / 1000), 0)
}
