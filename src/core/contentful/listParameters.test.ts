/*
 * Checks how editors' settings become request parameters and how resource items become an object.
 * Time is passed in rather than read from the clock, so the expected dates are stable.
 */
import type { GamesSliderFragment } from './documents/sliders'
import { toGamesParams, toThemesParams, toTopWinsParams } from './listParameters'
import { toResourceMap } from './toResourceMap'

test('a slider asks only for what its editor has set', () => {
  const slider = {
    __typename: 'GamesSlider',
    sorting: 'Popularity',
    games: [],
    categories: [{ name: 'Slots' }],
    studios: [{ urlName: 'paper-fox' }],
    themes: null,
    filterNew: false,
    filterLive: null,
    betAmountMin: 0,
    volatility: ['1', '3'],
  } as Partial<GamesSliderFragment> as GamesSliderFragment
  // Comparing the entries also catches keys set to undefined, which toEqual would overlook in an
  // object. The empty games and the null themes must leave no key, while false and 0 stay.
  expect(Object.entries(toGamesParams(slider))).toEqual([
    ['sorting', 'Popularity'],
    ['categories', ['Slots']],
    ['studios', ['paper-fox']],
    ['filterNew', false],
    ['betAmountMin', 0],
    ['volatility', [1, 3]],
  ])
})

// Blank tags are dropped, but a tag that is kept isn't trimmed: 'Worlds ' keeps its space.
test.each([
  [null, { tags: null, useTags: true }],
  [[' ', ''], { tags: null, useTags: true }],
  [[' '], { tags: null, useTags: false }],
  [['Worlds ', ''], { tags: ['Worlds '], useTags: true }],
])('themes with the tags %j', (tags, expected) => {
  expect(toThemesParams({ sorting: null, order: null, tags })).toEqual(expected)
})

type Day = [year: number, month: number, day: number]
/**
 * Months count from 1 in the table and from 0 in Date. The result is in seconds of local time,
 * with a fraction of .999.
 */
const endOf = ([year, month, day]: Day) => new Date(year, month - 1, day, 23, 59, 59, 999).getTime() / 1000

// Without a span, or with 'Yesterday', the period begins on the first of the month. One month
// before 31 March 2026 is 28 February, as a plain Date would roll over into March. 'AllTime' goes
// back thirty years, from 2026 to 1996.
test.each<{ today: Day; from: Day; timeSpan?: string; topWinningsTimeSpan?: string }>([
  { today: [2026, 5, 15], from: [2026, 5, 1] },
  { today: [2026, 5, 15], timeSpan: 'Yesterday', from: [2026, 5, 1] },
  { today: [2026, 3, 31], timeSpan: 'OneMonth', from: [2026, 2, 28] },
  { today: [2026, 5, 15], timeSpan: '', topWinningsTimeSpan: 'AllTime', from: [1996, 5, 15] },
])('top wins of $timeSpan$topWinningsTimeSpan until $today begin on $from', ({ today, from, ...spans }) => {
  const noon = new Date(today[0], today[1] - 1, today[2], 12).getTime()
  const { startdate, enddate } = toTopWinsParams({ isLive: null, gameTypes: null, ...spans }, noon)
  expect({ startdate, enddate }).toEqual({ startdate: endOf(from), enddate: endOf(today) })
})

test('a resource has only the values that its last item gives it', () => {
  // The last 'a' replaces the first one whole instead of being merged with it, so 'old' and its
  // address vanish. An item without a key is skipped.
  const items = [
    { key: 'a', value: 'old', asset: { url: 'https://a.example' } },
    { key: null, value: 'lost' },
    { key: 'a', value: '', asset: { url: null }, reference: { __typename: 'LinkItem' } },
  ]
  // toStrictEqual also fails on keys that are present but undefined.
  expect(toResourceMap(items)).toStrictEqual({ a: { reference: { __typename: 'LinkItem' } } })
})
