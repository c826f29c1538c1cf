import { differenceInDays } from 'date-fns/differenceInDays'
import { intervalToDuration } from 'date-fns/intervalToDuration'
import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

export type TimeLeft = Partial<Record<'years' | 'months' | 'days' | 'hours' | 'minutes' | 'seconds', number>>

type TimerOptions = {
  /** Whole days in place of years, months and days. */
  condenseDays?: boolean
  /** Milliseconds between two updates. */
  tick?: number
}

/** The time left until a moment, in milliseconds since 1970 or as a date; nothing above zero once it has passed. */
export function useTimer(end: number | Date = 0, { condenseDays = true, tick = 1000 }: TimerOptions = {}): TimeLeft {
  const endsAt = Number(end) || 0
  const now = useTimeUntil(endsAt, tick)

  const timeLeft = intervalToDuration({ start: now, end: endsAt })
  return condenseDays ? { ...timeLeft, years: 0, months: 0, days: differenceInDays(endsAt, now) } : timeLeft
}

/** The clock of one countdown: afresh for each new end and when the app comes back, still after the end. */
function useTimeUntil(endsAt: number, tick: number) {
  const [now, setNow] = useState(Date.now)

  useEffect(() => {
    const update = () => {
      clearTimeout(timer)
      const time = Date.now()
      setNow(time)
      // Ticks are counted back from the end, so that the last one falls on it.
      if (endsAt > time) timer = setTimeout(update, (endsAt - time) % tick || tick)
    }
    let timer = setTimeout(update)
    const subscription = AppState.addEventListener('change', state => state === 'active' && update())
    return () => {
      clearTimeout(timer)
      subscription.remove()
    }
  }, [endsAt, tick])

  return now
}
