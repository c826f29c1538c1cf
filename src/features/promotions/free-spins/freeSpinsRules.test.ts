import { enGB } from 'date-fns/locale/en-GB'
import { formatPlayingTime } from './freeSpinsRules'

test.each([
  [90, '1 minute 30 seconds'],
  [3600, '1 hour'],
  [90_000, '1 day 1 hour'],
  [0, ''],
  [undefined, ''],
])('%d seconds of play read "%s"', (seconds, text) => {
  expect(formatPlayingTime(seconds, enGB)).toBe(text)
})
