import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { type Maybe, MISSING } from './missing'

const FIELDS = ['year', 'month', 'day', 'hour', 'minute', 'second'] as const
type Field = (typeof FIELDS)[number]

/** The zone is that of the device unless one is given. */
export type DateOptions = Partial<Record<Field, boolean>> & { timeZone?: string }

/** Between day, month and year; a slash in all other languages. */
const separators: Partial<Record<string, string>> = {
  bg: '.',
  da: '.',
  de: '.',
  nl: '-',
  'nl-NL': '-',
  pl: '.',
  ro: '.',
  ru: '.',
  sq: '.',
  tr: '.',
  uk: '.',
}

/**
 * How a locale writes dates in digits. The table is ours, since script engines differ: browsers know no Albanian, and
 * phones count Thai years and take Chinese for the language of the device.
 */
export function getDateOrder(locale: string) {
  const separator = separators[locale] ?? '/'
  return locale.startsWith('zh')
    ? ({ order: ['year', 'month', 'day'], separator, gap: ' ' } as const)
    : ({ order: ['day', 'month', 'year'], separator, gap: ', ' } as const)
}

/** German and Danish put a dot behind a day, also where no year follows: 24.12. */
export const getDayEnding = (locale: string) => (locale === 'de' || locale === 'da' ? '.' : '')

/** Date and time of day, such as 05/01/2026, 09:41. Give a part as undefined to leave it out. */
export function formatDateTime(date: Maybe<number | Date>, locale: string, { timeZone, ...options }: DateOptions = {}) {
  if (date == null || !isValid(date)) return MISSING
  const isShown: DateOptions = { year: true, month: true, day: true, hour: true, minute: true, ...options }
  const digits = timeZone ? readZone(date, timeZone) : format(date, 'yyyy MM dd HH mm ss').split(' ')
  const write = (fields: readonly Field[], separator: string) =>
    fields
      .filter(field => isShown[field])
      .map(field => digits[FIELDS.indexOf(field)])
      .join(separator)

  const { order, separator, gap } = getDateOrder(locale)
  const day = write(order, separator) + (isShown.day && !isShown.year ? getDayEnding(locale) : '')
  return [day, write(['hour', 'minute', 'second'], ':')].filter(Boolean).join(gap)
}

const zones = new Map<string, Intl.DateTimeFormat>()

/** The clock and calendar of another zone. Kept, since clocks ask every second. */
function readZone(date: number | Date, timeZone: string) {
  const zone =
    zones.get(timeZone) ??
    new Intl.DateTimeFormat('en', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      second: '2-digit',
    })
  zones.set(timeZone, zone)
  const parts = zone.formatToParts(date)
  return FIELDS.map(field => {
    const { value } = parts.find(({ type }) => type === field)!
    // Phones call the hour after midnight 24.
    return field === 'hour' && value === '24' ? '00' : value
  })
}
