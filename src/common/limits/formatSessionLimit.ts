import { formatDuration } from 'date-fns/formatDuration'
import type { Locale } from 'date-fns/locale'

/** A time limit in days and hours, or in minutes below one hour; nothing below one minute. */
export function formatSessionLimit(seconds: number, locale: Locale) {
  if (seconds < 60) return undefined
  const days = Math.floor(seconds / 86_400)
  const hours = Math.floor(seconds / 3600) % 24
  const minutes = Math.floor(seconds / 60) % 60
  return formatDuration(days || hours ? { days, hours } : { minutes }, { locale })
}
