import { format } from 'date-fns/format'
import { formatDistance as distance } from 'date-fns/formatDistance'
import { formatDistanceStrict as shortDistance } from 'date-fns/formatDistanceStrict'
import { formatDuration } from 'date-fns/formatDuration'
import { formatRelative as relative } from 'date-fns/formatRelative'
import { intervalToDuration } from 'date-fns/intervalToDuration'
import { isValid } from 'date-fns/isValid'
import type { Locale } from 'date-fns/locale'
import { type Maybe, MISSING } from './missing'

type Moment = Maybe<number | Date>

/** The library throws at a missing date, and takes the screen away. */
const orMissing =
  <Rest extends unknown[]>(write: (date: number | Date, ...rest: Rest) => string) =>
  (date: Moment, ...rest: Rest) =>
    isValid(date) ? write(date!, ...rest) : MISSING

/** A date by a pattern of the library, with the words of a locale. */
export const formatPattern = orMissing(format)
/** "Yesterday at 09:41", as seen from another date. */
export const formatRelative = orMissing(relative)
/** "About 3 hours", between two dates. */
export const formatDistance = (date: Moment, from: Moment, options?: Parameters<typeof distance>[2]) =>
  isValid(date) && isValid(from) ? distance(date!, from!, options) : MISSING
/** "3 hours", where there is little room. */
export const formatShortDistance = (date: Moment, from: Moment, options?: Parameters<typeof shortDistance>[2]) =>
  isValid(date) && isValid(from) ? shortDistance(date!, from!, options) : MISSING

const units = ['years', 'months', 'days', 'hours', 'minutes'] as const

/** "2 days 12 hours": what is left until a date, by its two largest units and never rounded up. */
export function formatTimeLeft(date: Moment, now: number, locale: Locale) {
  if (!isValid(date)) return MISSING
  const left = intervalToDuration({ start: now, end: Math.max(Number(date), now) })
  const largest = units.findIndex(unit => left[unit])
  return formatDuration(left, { format: largest < 0 ? ['seconds'] : units.slice(largest, largest + 2), locale })
}
