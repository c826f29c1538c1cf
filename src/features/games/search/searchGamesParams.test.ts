import type { GamesLayoutFragment } from '@/core/contentful/documents/layouts'
import type { SearchGamesParams } from './searchGamesParams'
import { CLEARED_FILTERS, countFilters, hasSearchParams, toExploreParams, toGamesQuery } from './searchGamesParams'

test.each<{ params: SearchGamesParams | undefined; isSearch: boolean; count: number }>([
  { params: undefined, isSearch: false, count: 0 },
  { params: { searchString: 'book', autoFocus: true, betAmountMax: 5, themes: [] }, isSearch: false, count: 1 },
  { params: { filterLive: undefined }, isSearch: false, count: 0 },
  { params: { filterLive: false }, isSearch: true, count: 0 },
  { params: { sorting: 'ListOrder' }, isSearch: true, count: 0 },
  { params: { gameIds: [4] }, isSearch: true, count: 0 },
  { params: { themes: ['Sea', 'Egypt'], themesWithTags: ['Egypt'] }, isSearch: true, count: 2 },
  {
    params: { categories: ['Slots'], studios: ['kestrel'], volatility: [3, 1], filterNew: true, maxMultiplier: 100 },
    isSearch: true,
    count: 6,
  },
  { params: { filterNew: true, betAmountMax: 5, ...CLEARED_FILTERS }, isSearch: true, count: 0 },
])('$params is a search: $isSearch, with $count filters', ({ params, isSearch, count }) => {
  expect(hasSearchParams(params)).toBe(isSearch)
  expect(countFilters(params)).toBe(count)
})

test('themes of both kinds are asked for once, in the default order', () => {
  const params = { themes: ['Sea', 'Egypt'], themesWithTags: ['Egypt', 'Space'] }
  expect(toGamesQuery(params, 'ra')).toEqual({
    themes: ['Sea', 'Egypt', 'Space'],
    sorting: 'Popularity',
    searchString: 'ra',
  })
  expect(toGamesQuery({ themes: [] }, '')).not.toHaveProperty('themes')
})

test.each([
  { what: 'the games of a row', given: undefined, typed: '', isWithin: true },
  { what: 'the games of a row that has a text of its own', given: 'ra', typed: 'ra', isWithin: true },
  { what: 'a text that the player typed', given: '', typed: 'ra', isWithin: false },
])('$what: only filters that the player can see narrow what is typed', ({ given, typed, isWithin }) => {
  const query = toGamesQuery(
    { searchString: given, gameIds: [4], betAmountMax: 1, filterLive: false, filterHasJackpot: true },
    typed,
  )
  expect(query).toEqual({
    ...(isWithin && { gameIds: [4], betAmountMax: 1, filterLive: false }),
    filterHasJackpot: true,
    sorting: 'Popularity',
    searchString: typed,
  })
})

test('cleared filters ask for all games', () => {
  expect(toGamesQuery(CLEARED_FILTERS, '')).toEqual({
    searchString: '',
    sorting: 'Popularity',
    categories: [],
    studios: [],
  })
})

test('a tile takes the place of the filters, except of those that only links and sliders set', () => {
  const before: SearchGamesParams = { categories: ['Slots'], filterNew: true, maxMultiplier: 10, gameIds: [1] }
  const tile = { studios: [{ urlName: 'kestrel' }], games: [{ id: 2 }] } as unknown as GamesLayoutFragment
  expect({ ...before, ...toExploreParams(tile) }).toEqual({
    studios: ['kestrel'],
    gameIds: [1],
    sorting: 'Popularity',
  })
})
