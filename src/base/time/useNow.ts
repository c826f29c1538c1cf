import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { getNow, onClockSet } from './clock'

/** Timers take no longer delay. */
const LONGEST_TIMEOUT = 2 ** 31 - 1

/** When the time moves on. Ticks are counted back from the end, so that the last one falls on it. */
function getNextTick(now: number, tickMs: number, end: number) {
  if (now >= end) return Infinity
  if (end < Infinity) return now + ((end - now) % tickMs || tickMs)
  return tickMs < Infinity ? now + tickMs - (now % tickMs) : Infinity
}

/**
 * The time in milliseconds by the back end's clock. It is renewed every `tickMs` until the end, and when the app comes
 * back. Without `tickMs` it is renewed only at the end; a function as `until` can then name the next end.
 */
export function useNow(tickMs = Infinity, until: number | ((now: number) => number) = Infinity) {
  const [now, setNow] = useState(getNow)
  const nextAt = getNextTick(now, tickMs, typeof until === 'function' ? until(now) : until)

  useEffect(() => {
    const update = () => {
      clearTimeout(timer)
      const time = getNow()
      if (time >= nextAt || nextAt === Infinity) setNow(time)
      else timer = setTimeout(update, Math.min(nextAt - time, LONGEST_TIMEOUT))
    }
    let timer = nextAt < Infinity ? setTimeout(update) : undefined
    const stopListening = onClockSet(() => {
      setNow(getNow())
      update()
    })
    const subscription = AppState.addEventListener('change', state => state === 'active' && update())
    return () => {
      clearTimeout(timer)
      stopListening()
      subscription.remove()
    }
  }, [nextAt])

  return now
}
