import { getFirstRange, isTopWins, toWinsParams, withDays } from './winsParams'

const live = { isLive: true, gametypes: ['Slots'] }
const twoWeeks = { ...live, startdate: 1_764_543_599.999, enddate: 1_765_753_199.999 }

test.each([
  { route: { params: live }, isTop: false, params: live },
  { route: { params: twoWeeks }, isTop: true, params: twoWeeks },
  { route: { type: 'top', isLive: true, gameTypes: ['Slots'] }, isTop: true, params: live },
  { route: { type: 'recent' }, isTop: false, params: {} },
])('$route opens the top wins: $isTop', ({ route, isTop, params }) => {
  expect(isTopWins(route)).toBe(isTop)
  expect(toWinsParams(route)).toEqual(params)
})

test('top wins are asked for by whole days: those of the row, else the last week', () => {
  const now = new Date(2026, 2, 30, 15, 20).getTime()
  const from = new Date(2026, 2, 16, 9)
  const inSeconds = (...date: [number, number, number]) => new Date(...date).getTime() / 1000

  const days = getFirstRange({ startdate: from.getTime() / 1000, enddate: now / 1000 }, now)
  expect(withDays(live, days)).toEqual({
    ...live,
    startdate: inSeconds(2026, 2, 16),
    enddate: inSeconds(2026, 2, 31) - 0.001,
  })
  expect(withDays({}, getFirstRange(live, now)).startdate).toBe(inSeconds(2026, 2, 23))
})
