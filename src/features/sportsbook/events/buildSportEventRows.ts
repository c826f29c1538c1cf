import { format, type Locale } from 'date-fns'
import { getDayEnding } from '@/base/format/formatDateTime'
import type { SportEvent } from '@/store/operations/sports'

export type SportEventRow = { key: string } & (
  | { type: 'dayHeader'; label: string; isToday: boolean; count: number }
  | { type: 'event'; event: SportEvent }
  | { type: 'dayHeaderSkeleton' | 'skeleton' }
)

const getDay = (time: Date | number) => format(time, 'yyyy-MM-dd')

/** Puts the matches under the days on which they begin, in the order of the back end; an empty entry is one on its way. */
export function buildSportEventRows(events: readonly (SportEvent | undefined)[], locale: Locale, now: Date | number) {
  const rows: SportEventRow[] = []
  const headers = new Map<string, number>()
  let header: Extract<SportEventRow, { type: 'dayHeader' }> | undefined
  let previousDay: string | undefined

  for (const event of events.filter(each => each !== undefined)) {
    const start = event.eventDateUtc ? new Date(event.eventDateUtc * 1000) : undefined
    const day = start && getDay(start)
    if (start && day && day !== previousDay) {
      const repeats = headers.get(day) ?? 0
      headers.set(day, repeats + 1)
      header = {
        type: 'dayHeader',
        // A day that comes up again needs a key of its own.
        key: `dayHeader-${day}${repeats ? `-${repeats}` : ''}`,
        label: format(start, locale.code.startsWith('zh') ? 'MMMdo EEE' : `EEE dd${getDayEnding(locale.code)} MMM`, {
          locale,
        }),
        isToday: day === getDay(now),
        count: 0,
      }
      rows.push(header)
    }
    if (day && header) header.count += 1
    previousDay = day
    rows.push({ type: 'event', key: `event-${event.pkey}`, event })
  }

  const coming = events.filter(event => event === undefined)
  if (!rows.length && coming.length) rows.push({ type: 'dayHeaderSkeleton', key: 'dayHeaderSkeleton' })
  return [...rows, ...coming.map((_, index): SportEventRow => ({ type: 'skeleton', key: `skeleton-${index}` }))]
}
