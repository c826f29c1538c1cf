import { enGB } from 'date-fns/locale/en-GB'
import { nl } from 'date-fns/locale/nl'
import { formatNotificationDate } from './formatNotificationDate'

const now = new Date(2026, 4, 13, 14, 5)

test.each([
  ['ten minutes ago', new Date(2026, 4, 13, 13, 55), enGB, '13:55'],
  ['yesterday evening', new Date(2026, 4, 12, 23, 59), enGB, 'Tuesday, 23:59'],
  ['just under a week ago', new Date(2026, 4, 6, 14, 6), enGB, 'Wednesday, 14:06'],
  ['a week ago', new Date(2026, 4, 6, 14, 5), enGB, '06/05/2026, 14:05'],
  ['tomorrow, by a wrong clock', new Date(2026, 4, 14, 1), enGB, 'Thursday, 01:00'],
  ['yesterday in Dutch', new Date(2026, 4, 12, 9, 3), nl, 'dinsdag, 09:03'],
])('%s', (_when, date, locale, text) => {
  expect(formatNotificationDate(date.getTime() / 1000, now.getTime(), locale)).toBe(text)
})
