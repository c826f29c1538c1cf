/*
 * Pins down how durations and remaining time are written: negative parts become zero, hours run
 * past 24, and leftovers are cut off, never rounded up.
 */
import { enGB } from 'date-fns/locale/en-GB'
import { formatDuration, toDuration } from './formatDuration'
import { formatTimeLeft } from './formatMoment'

// 25 hours and 61,999 ms hold 61 whole seconds, hence 25:01:01.
test.each([
  [undefined, '-', '-'],
  [{ hours: 1, minutes: 2 }, '01:02:00', '01:02'],
  [{ hours: -1, minutes: -2, seconds: -3 }, '00:00:00', '00:00'],
  [toDuration(-5000), '00:00:00', '00:00'],
  [toDuration(25 * 3_600_000 + 61_999), '25:01:01', '25:01'],
  [toDuration(100 * 3_600_000), '100:00:00', '100:00'],
])('%j is written %s', (duration, withSeconds, withoutSeconds) => {
  expect(formatDuration(duration)).toBe(withSeconds)
  expect(formatDuration(duration, false)).toBe(withoutSeconds)
})

// Only the two largest units are kept: 1 month, 1 day and 9 hours loses its hours. Seconds appear
// only below one minute.
test.each([
  ['2026-06-12T12:00', '2 days 12 hours'],
  ['2026-06-12T23:59:59', '2 days 23 hours'],
  ['2026-07-11T09:00', '1 month 1 day'],
  ['2026-06-10T01:59', '1 hour 59 minutes'],
  ['2026-06-10T00:01:59', '1 minute'],
  ['2026-06-10T00:00:40', '40 seconds'],
])('at midnight of 10 June it is %s in %s, never more than is left', (end, words) => {
  expect(formatTimeLeft(new Date(end), new Date('2026-06-10T00:00').getTime(), enGB)).toBe(words)
})
