import { differenceInDays } from 'date-fns/differenceInDays'
import { isSameDay } from 'date-fns/isSameDay'
import type { Locale } from 'date-fns/locale'
import { formatDateTime } from '@/base/format/formatDateTime'
import { formatPattern } from '@/base/format/formatMoment'
import { formatTime } from '@/base/format/formatTime'

/** The time today, the weekday within a week, then the date. */
export function formatNotificationDate(timestamp: number, now: number, locale: Locale) {
  const date = timestamp * 1000
  const time = formatTime(date, locale.code, { second: undefined })
  if (isSameDay(date, now)) return time
  const isNear = Math.abs(differenceInDays(now, date)) < 7
  return isNear ? `${formatPattern(date, 'EEEE', { locale })}, ${time}` : formatDateTime(date, locale.code)
}
