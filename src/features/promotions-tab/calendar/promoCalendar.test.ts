import { buildDays, formatTimeRange, getPromoPeriod, promoCategoryLabel, resolvePromo } from './promoCalendar'

type Item = Parameters<typeof resolvePromo>[0]

const unplanned: Item = {
  calendarSection: null,
  scheduleType: null,
  daysOfWeek: null,
  date: null,
  startTime: null,
  endTime: null,
  validFrom: null,
  validTo: null,
}
const daily = { scheduleType: 'Daily', startTime: '10:00', endTime: '12:00' }
const night = { scheduleType: 'daily', startTime: '22:00', endTime: '02:00' }

const DAY = 86_400_000
/** A Wednesday in summer time. */
const at = (time: string) => new Date(`2026-06-10T${time}`).getTime()
/** Where a promotion stands, and its hours if it has any there. */
const place = (item: Partial<Item>, time: string, day: number) => {
  const now = at(time)
  const promo = resolvePromo({ ...unplanned, ...item }, buildDays(now, 'en-GB')[day]!, now)
  return promo?.start && promo.end
    ? `${promo.section} ${formatTimeRange(promo.start, promo.end, 'en-GB')}`
    : promo?.section
}

test.each<[name: string, item: Partial<Item>, time: string, day: number, expected: string | undefined]>([
  ['before it begins', daily, '09:59:59.999', 0, 'upcoming 10:00 – 12:00'],
  ['as it begins', daily, '10:00', 0, 'active 10:00 – 12:00'],
  ['in its last moment', daily, '12:00', 0, 'active 10:00 – 12:00'],
  ['once it is over', daily, '12:00:00.001', 0, 'finished 10:00 – 12:00'],
  ['on another day', daily, '11:00', 1, 'upcoming 10:00 – 12:00'],
  ['without an end', { ...daily, endTime: null }, '11:00', 0, 'active 10:00 – 23:59'],
  ['with an empty end', { ...daily, endTime: '' }, '11:00', 0, 'active 10:00 – 00:00'],

  ['late in the evening', night, '23:00', 0, 'active 22:00 – 02:00'],
  ['after midnight', night, '01:00', 0, 'active 22:00 – 02:00'],
  ['after the night', night, '02:01', 0, 'upcoming 22:00 – 02:00'],
  ['after midnight, of yesterday alone', { ...night, date: '2026-06-09' }, '01:00', 0, 'active 22:00 – 02:00'],
  ['after the night, of yesterday alone', { ...night, date: '2026-06-09' }, '02:01', 0, 'finished'],
  [
    'after midnight, on Tuesdays',
    { ...night, scheduleType: '', daysOfWeek: ['tuesday'] },
    '01:00',
    0,
    'active 22:00 – 02:00',
  ],
  ['after midnight, first valid today', { ...night, validFrom: '2026-06-10' }, '01:00', 0, 'upcoming 22:00 – 02:00'],

  ['whose day was yesterday', { date: '2026-06-09' }, '12:00', 3, 'finished'],
  ['whose day is tomorrow', { date: '2026-06-11' }, '12:00', 0, undefined],
  ['whose day is tomorrow, then', { date: '2026-06-11' }, '12:00', 1, 'upcoming 00:00 – 23:59'],
  ['valid until yesterday', { ...daily, validTo: '2026-06-09' }, '11:00', 2, 'finished'],
  ['valid until this morning', { ...daily, validTo: '2026-06-10T09:00' }, '11:00', 0, 'active 10:00 – 12:00'],
  ['valid from this afternoon', { ...daily, validFrom: '2026-06-10T15:00' }, '11:00', 0, 'active 10:00 – 12:00'],
  ['valid from tomorrow', { ...daily, validFrom: '2026-06-11' }, '11:00', 0, undefined],

  ['of another weekday', { daysOfWeek: ['monday'] }, '11:00', 0, undefined],
  ['of this weekday', { daysOfWeek: ['wednesday'] }, '11:00', 0, 'active 00:00 – 23:59'],
  [
    'of every day, whatever weekdays it names',
    { ...daily, daysOfWeek: ['monday'] },
    '11:00',
    0,
    'active 10:00 – 12:00',
  ],
  ['of every week without weekdays', { scheduleType: 'Weekly' }, '11:00', 0, 'active 00:00 – 23:59'],

  ['without a plan', {}, '11:00', 2, 'other'],
  ['kept apart by editors', { ...daily, calendarSection: 'other' }, '11:00', 0, 'other'],
  ['without a plan, no longer valid', { validTo: '2026-06-09' }, '11:00', 0, undefined],
  ['without a plan, valid until tomorrow', { validTo: '2026-06-11' }, '11:00', 1, 'other'],
  ['of a tournament', { ...daily, calendarSection: 'tournament' }, '11:00', 0, undefined],
])('a promotion %s', (_name, item, time, day, expected) => {
  expect(place(item, time, day)).toBe(expected)
})

test.each<[name: string, item: Partial<Item>, start: number, end: number]>([
  ['without dates', daily, -Infinity, Infinity],
  ['with dates that nobody can read', { ...daily, validFrom: 'soon', validTo: '31/02' }, -Infinity, Infinity],
  ['of one day', { ...daily, date: '2026-06-10' }, at('10:00'), at('12:00')],
  ['of one night', { ...night, date: '2026-06-09' }, at('22:00') - DAY, at('02:00')],
  [
    'for some days',
    { validFrom: '2026-06-10T09:00', validTo: '2026-06-11T09:00' },
    at('00:00'),
    at('23:59:59.999') + DAY,
  ],
])('a promotion %s is there from its start to its end', (_name, item, start, end) => {
  expect(getPromoPeriod({ ...unplanned, ...item })).toEqual({ start, end })
})

test('the calendar shows four days, also across the change to winter time', () => {
  const days = buildDays(new Date('2026-10-24T23:30').getTime(), 'nl-BE')
  expect(days.map(({ id, dateLabel, isToday }) => [id, dateLabel, isToday])).toEqual([
    ['2026-10-24', '24/10', true],
    ['2026-10-25', '25/10', false],
    ['2026-10-26', '26/10', false],
    ['2026-10-27', '27/10', false],
  ])
  expect(days.map(({ date }) => date.getHours())).toEqual([0, 0, 0, 0])
})

test('a promotion of the night when summer time begins ends by the clock', () => {
  const now = new Date('2026-03-28T23:00').getTime()
  const promo = resolvePromo({ ...unplanned, ...night, endTime: '06:00' }, buildDays(now, 'en-GB')[0]!, now)
  expect(promo?.end).toBe(new Date('2026-03-29T06:00').getTime())
})

test.each([
  { labels: ['', 'Live'], calendarSection: 'casino', word: 'Live' },
  { labels: [], calendarSection: 'casino', word: 'casino' },
  { labels: [null], calendarSection: 'other', word: undefined },
])('tags $labels in section $calendarSection read $word', ({ labels, calendarSection, word }) => {
  const tagsCollection = { items: labels.map(label => ({ label, code: 'code' })) }
  expect(promoCategoryLabel({ tagsCollection, calendarSection })).toBe(word)
})
