import { formatDuration } from 'date-fns/formatDuration'
import type { Locale } from 'date-fns/locale'
import { formatDistance } from '@/base/format/formatMoment'
import type { UnixSeconds } from '@/store/records/common'

/**
 * A length of time in words, such as "1 month 4 days"; nothing below a minute. The length is added to 1 January 1970 in
 * UTC, so that years, months and days can be read from the resulting date and summer time has no effect.
 */
export function formatLength(seconds: number | undefined, locale: Locale) {
  const end = new Date((seconds ?? 0) * 1000)
  const units = {
    years: end.getUTCFullYear() - 1970,
    months: end.getUTCMonth(),
    days: end.getUTCDate() - 1,
    hours: end.getUTCHours(),
    minutes: end.getUTCMinutes(),
  }
  return formatDuration(units, { locale }) || undefined
}

type Period = { duration?: number; startDate?: UnixSeconds; endDate?: UnixSeconds }

/** How long a promotion lasts; without a length of its own about as long as from its start to its end. */
export function formatPeriod({ duration, startDate, endDate }: Period, locale: Locale) {
  if (duration) return formatLength(duration, locale)
  if (!startDate || !endDate) return undefined
  return formatDistance(startDate * 1000, endDate * 1000, { locale, includeSeconds: true })
}
