import { formatDuration } from 'date-fns/formatDuration'
import type { Locale } from 'date-fns/locale'

/** Months differ in length, so a time limit is counted in days. */
const toParts = (seconds: number) => ({
  days: Math.floor(seconds / 86_400),
  hours: Math.floor(seconds / 3600) % 24,
  minutes: Math.floor(seconds / 60) % 60,
})

/** A time limit in full, such as "1 day 1 hour 30 minutes"; empty below one minute. */
export const formatFullSessionLimit = (seconds: number, locale: Locale) => formatDuration(toParts(seconds), { locale })

/** A time limit in days and hours, or in minutes below one hour; nothing below one minute. */
export function formatSessionLimit(seconds: number, locale: Locale) {
  if (seconds < 60) return undefined
  const { days, hours, minutes } = toParts(seconds)
  return formatDuration(days || hours ? { days, hours } : { minutes }, { locale })
}
