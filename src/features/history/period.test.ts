import { getInitialRange, getLastMonth, getMonthRange, toPeriod } from './period'

const now = new Date(2024, 2, 15, 10, 30).getTime()
const june = new Date(2023, 5, 20).getTime()

test.each<{ asked: object; start: [number, number, number]; end: [number, number, number] }>([
  { asked: {}, start: [2024, 2, 8], end: [2024, 2, 15] },
  { asked: { startDate: june }, start: [2023, 5, 20], end: [2024, 2, 15] },
  { asked: { endDate: june }, start: [2023, 5, 13], end: [2023, 5, 20] },
  { asked: { startDate: 0, endDate: 'soon' }, start: [2024, 2, 8], end: [2024, 2, 15] },
])('a history opened with $asked covers whole days up to its end', ({ asked, start, end }) => {
  expect(toPeriod(getInitialRange(asked, now))).toEqual({
    startdate: new Date(...start).getTime() / 1000,
    enddate: new Date(...end, 23, 59, 59, 999).getTime() / 1000,
  })
})

test('a month ends with its last millisecond', () => {
  const { startdate, enddate } = toPeriod(getMonthRange(2024, 1))
  expect(String(enddate)).toMatch(/\.999$/)
  expect(enddate - startdate).toBeCloseTo(29 * 86_400)
})

test.each([
  { year: 2024, last: 2 },
  { year: 2023, last: 11 },
])('in March 2024, month $last is the last one of $year', ({ year, last }) => {
  expect(getLastMonth(year, now)).toBe(last)
})
