import { formatDuration, toDuration } from './formatDuration'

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
