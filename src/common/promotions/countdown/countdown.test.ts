import { formatTimeLeft, isTimeUp } from './countdown'

test.each([
  [{ days: 2, hours: 3, minutes: 4, seconds: 5 }, '02:03:04:05', false],
  [{ days: 0, hours: 5, minutes: 7, seconds: 9 }, '05:07:09', false],
  [{ seconds: 1 }, '00:00:01', false],
  [{ days: 0 }, '00:00:00', true],
  [{ hours: -1 }, '00:00:00', true],
])('%j is written %s', (timeLeft, text, isUp) => {
  expect(formatTimeLeft(timeLeft)).toBe(text)
  expect(isTimeUp(timeLeft)).toBe(isUp)
})
