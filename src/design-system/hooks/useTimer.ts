import { addMonths } from 'date-fns/addMonths'
import { differenceInMonths } from 'date-fns/differenceInMonths'
import { useNow } from '@/base/time/useNow'

const HOUR_MS = 3_600_000
const DAY_MS = 24 * HOUR_MS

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
  const now = useNow(tick, endsAt)

  // Hours are counted, not read from two calendars: on the days of summer time those differ by one.
  const months = condenseDays ? 0 : differenceInMonths(endsAt, now)
  const rest = endsAt - (months ? addMonths(now, months).getTime() : now)
  return {
    years: Math.trunc(months / 12),
    months: months % 12,
    days: Math.trunc(rest / DAY_MS),
    hours: Math.trunc(rest / HOUR_MS) % 24,
    minutes: Math.trunc(rest / 60_000) % 60,
    seconds: Math.trunc(rest / 1000) % 60,
  }
}
