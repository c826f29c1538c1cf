import { formatDateTime } from './formatDateTime'
import { formatDuration, toDuration } from './formatDuration'
import { formatTime } from './formatTime'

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

test('midnight begins a day in every locale, also where the zone is not the one of the device', () => {
  const midnight = Date.UTC(2026, 6, 4, 22, 0, 9)
  const options = { timeZone: 'Europe/Amsterdam' }
  for (const locale of ['en-GB', 'en-US', 'nl', 'es', 'zh-CN']) {
    expect(formatTime(midnight, locale, options)).toBe('00:00:09')
    expect(formatDateTime(midnight, locale, options)).toMatch(/05.*00:00$/)
  }
  expect(formatTime(midnight, 'nl', { ...options, second: undefined })).toBe('00:00')
})
