import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

/** The time in milliseconds, renewed every `tickMs` and when the app comes back. Without a tick it stands still. */
export function useNow(tickMs?: number) {
  const [now, setNow] = useState(Date.now)

  useEffect(() => {
    if (!tickMs) return
    const update = () => setNow(Date.now())
    const first = setTimeout(update)
    const timer = setInterval(update, tickMs)
    const subscription = AppState.addEventListener('change', state => state === 'active' && update())
    return () => {
      clearTimeout(first)
      clearInterval(timer)
      subscription.remove()
    }
  }, [tickMs])

  return now
}
