import { enGB } from 'date-fns/locale/en-GB'
import { formatPeriod } from './promotionPeriods'

const DAY = 86_400

test.each([
  { duration: 59, text: undefined },
  { duration: 90_000, text: '1 day 1 hour' },
  { duration: 30 * DAY, text: '30 days' },
  { duration: 31 * DAY, text: '1 month' },
  { duration: 200 * DAY, text: '6 months 19 days' },
  { duration: 365 * DAY, text: '1 year' },
  { duration: 400 * DAY, text: '1 year 1 month 4 days' },
  { duration: 0, startDate: 1000, endDate: 8200, text: 'about 2 hours' },
  { duration: 0, startDate: 1000, endDate: 1003, text: 'less than 5 seconds' },
  { startDate: 1000, text: undefined },
])('$duration seconds, or from $startDate to $endDate, is $text', ({ text, ...period }) => {
  expect(formatPeriod(period, enGB)).toBe(text)
})
