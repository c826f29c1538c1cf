import { formatRelative } from 'date-fns/formatRelative'
import { format } from '@/base/format/format'
import { formatDate } from '@/base/format/formatDate'
import { formatDateTime } from '@/base/format/formatDateTime'
import { formatTime } from '@/base/format/formatTime'
import { getLocale } from './useLocale'

const noon = new Date(2026, 11, 5, 9, 41, 7)

test.each([
  ['EN', '05/12/2026, 09:41', '05/12', 'Today at 09:41'],
  ['NL', '05-12-2026, 09:41', '05-12', 'Vandaag om 09:41'],
  ['DE', '05.12.2026, 09:41', '05.12.', 'Heute um 09:41'],
  ['EL', '05/12/2026, 09:41', '05/12', 'Σήμερα στις 09:41'],
  ['SQ', '05.12.2026, 09:41', '05.12', 'Sot në 09:41'],
  ['TH', '05/12/2026, 09:41', '05/12', 'วันนี้เวลา 09:41'],
  ['ZH', '2026/12/05 09:41', '12/05', '今天 09:41'],
])('%s writes %s', (language, moment, day, today) => {
  const locale = getLocale(language)
  expect(formatDateTime(noon, locale.code)).toBe(moment)
  expect(formatDate(noon, locale.code, { year: undefined })).toBe(day)
  expect(formatRelative(noon, noon, { locale }).toLowerCase()).toBe(today.toLowerCase())
  // For distant days the sentence contains the date as `formatDate` writes it.
  expect(formatRelative(noon, 0, { locale })).toContain(formatDate(noon, locale.code))
})

test.each([
  ['the night before summer time', Date.UTC(2026, 2, 29, 0, 59, 9), '29-03-2026, 01:59', '01:59:09'],
  ['its first minute', Date.UTC(2026, 2, 29, 1, 0, 9), '29-03-2026, 03:00', '03:00:09'],
  ['the hour that comes twice', Date.UTC(2026, 9, 25, 1, 30, 9), '25-10-2026, 02:30', '02:30:09'],
  ['midnight', Date.UTC(2026, 6, 4, 22, 0, 9), '05-07-2026, 00:00', '00:00:09'],
])('%s is the same for a device that is there and for one that is not', (_when, moment, text, time) => {
  for (const options of [{}, { timeZone: 'Europe/Amsterdam' }]) {
    expect(formatDateTime(moment, 'nl-NL', options)).toBe(text)
    expect(formatTime(moment, 'nl-NL', options)).toBe(time)
  }
  // The hour that New York skips is an ordinary one in Amsterdam.
  expect(formatTime(Date.UTC(2026, 2, 8, 7), 'nl-NL', { timeZone: 'America/New_York' })).toBe('03:00:00')
})

test.each(['PT', 'SQ', 'RO', 'UK'])('amounts in %s are written as at home', language => {
  expect(format(145.5, language)).toBe('145,50\u00A0€')
})
