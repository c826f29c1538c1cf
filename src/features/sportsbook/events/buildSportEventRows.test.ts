import { enGB } from 'date-fns/locale/en-GB'
import type { SportEvent } from '@/store/operations/sports'
import { buildSportEventRows } from './buildSportEventRows'
import { parseEventTeams } from './parseEventTeams'

const monday = new Date(2026, 5, 1, 12)
const day = (days: number) => Math.floor(monday.getTime() / 1000) + days * 86_400

/** Days from Monday on, or nothing for a match without a date. */
const list = (...days: (number | undefined)[]): SportEvent[] =>
  days.map((at, index) => ({ pkey: index, sportId: 66, name: 'A vs B', eventDateUtc: at === undefined ? at : day(at) }))

const describe = (events: Parameters<typeof buildSportEventRows>[0]) =>
  buildSportEventRows(events, enGB, monday).map(row =>
    row.type === 'dayHeader' ? `${row.label} ${row.count}${row.isToday ? ' today' : ''}` : row.type,
  )

test.each([
  { days: [0, 0, 1], rows: ['Mon 01 Jun 2 today', 'event', 'event', 'Tue 02 Jun 1', 'event'] },
  { days: [undefined, 2], rows: ['event', 'Wed 03 Jun 1', 'event'] },
  { days: [0, undefined, 0], rows: ['Mon 01 Jun 1 today', 'event', 'event', 'Mon 01 Jun 1 today', 'event'] },
  { days: [], rows: [] },
])('matches of the days $days', ({ days, rows }) => {
  expect(describe(list(...days))).toEqual(rows)
})

test('a day that comes up twice gives two rows, not one twice', () => {
  const keys = buildSportEventRows(list(0, 1, 0, undefined, 0), enGB, monday).map(({ key }) => key)
  expect(new Set(keys).size).toBe(keys.length)
})

test('matches on their way show as such: under a day of their own at first, then at the end', () => {
  expect(describe([undefined, undefined])).toEqual(['dayHeaderSkeleton', 'skeleton', 'skeleton'])
  expect(describe([...list(1), undefined])).toEqual(['Tue 02 Jun 1', 'event', 'skeleton'])
})

test.each([
  ['Team A vs Team B', ['Team A', 'Team B']],
  ['Team A v. Team B', ['Team A', 'Team B']],
  ['Team A VS  Team B', ['Team A', 'Team B']],
  ['Vsetin v Valves', ['Vsetin', 'Valves']],
  ['A vs B vs C', undefined],
  ['A - B', undefined],
  [' vs B', undefined],
])('the sides of "%s"', (name, sides) => {
  expect(parseEventTeams(name)).toEqual(sides)
})
