import { differenceInDays } from 'date-fns/differenceInDays'
import { format } from 'date-fns/format'
import { isSameDay } from 'date-fns/isSameDay'
import type { Locale } from 'date-fns/locale'

/** The time today, the weekday within a week, then the date. */
export function formatNotificationDate(timestamp: number, now: number, locale: Locale) {
  const date = timestamp * 1000
  if (isSameDay(date, now)) return format(date, 'p', { locale })
  const isNear = Math.abs(differenceInDays(now, date)) < 7
  return format(date, isNear ? 'EEEE, p' : 'Pp', { locale })
}
