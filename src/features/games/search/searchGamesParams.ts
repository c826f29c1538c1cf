import type { GamesLayoutFragment } from '@/core/contentful/documents/layouts'
import { toGamesParams } from '@/core/contentful/listParameters'
import { EGameSortingType, type GetGamesV2Params } from '@/store'

export type SearchGamesParams = {
  searchString?: string
  sorting?: 'ReleaseDate' | 'Alphabetical' | 'Popularity' | 'ListOrder'
  categories?: string[]
  studios?: string[]
  themes?: string[]
  themesWithTags?: string[]
  gameIds?: number[]
  volatility?: number[]
  filterFeatured?: boolean
  filterNew?: boolean
  filterPopular?: boolean
  filterLive?: boolean
  filterHasJackpot?: boolean
  filterExclusive?: boolean
  betAmountMin?: number
  betAmountMax?: number
  maxMultiplier?: number
  autoFocus?: boolean
}

/** The order of games wherever none is chosen. */
export const DEFAULT_GAME_SORTING_TYPE_PARAMETER = EGameSortingType.Popularity

/** In the order of the filter sheet. */
export const flags = [
  'filterFeatured',
  'filterNew',
  'filterPopular',
  'filterLive',
  'filterHasJackpot',
  'filterExclusive',
] as const
const lists = ['categories', 'themes', 'themesWithTags', 'studios', 'volatility', 'gameIds'] as const
const amounts = ['betAmountMin', 'maxMultiplier'] as const

/** A theme chosen by itself and through its tag counts once. */
const getThemes = ({ themes, themesWithTags }: SearchGamesParams) => [
  ...new Set([...(themes ?? []), ...(themesWithTags ?? [])]),
]

/** Whether there is anything to search by; a flag that is off says something too. */
export const hasSearchParams = (params: SearchGamesParams = {}) =>
  !!params.sorting ||
  lists.some(name => params[name]?.length) ||
  flags.some(name => typeof params[name] === 'boolean') ||
  amounts.some(name => typeof params[name] === 'number')

/** The number on the filter button. */
export function countFilters(params: SearchGamesParams = {}) {
  const { categories = [], studios = [], volatility } = params
  return (
    categories.length +
    studios.length +
    getThemes(params).length +
    (volatility?.length ?? 0) +
    flags.filter(name => params[name]).length +
    [...amounts, 'betAmountMax' as const].filter(name => Number.isFinite(params[name])).length
  )
}

export const CLEARED_FILTERS: SearchGamesParams = {
  categories: [],
  studios: [],
  themes: [],
  themesWithTags: [],
  volatility: undefined,
  filterFeatured: undefined,
  filterNew: false,
  filterPopular: false,
  filterLive: undefined,
  filterHasJackpot: undefined,
  filterExclusive: undefined,
  betAmountMin: undefined,
  betAmountMax: undefined,
  maxMultiplier: undefined,
}

/** What rows and pages ask for and no filter shows: their own games, a highest stake, and marks that a game must not have. */
const unseen = (params: SearchGamesParams) =>
  Object.fromEntries(['gameIds', 'betAmountMax', ...flags.filter(name => !params[name])].map(name => [name, undefined]))

/** What the back end is asked for. A text that the player has typed is looked for in all games. */
export function toGamesQuery(params: SearchGamesParams = {}, searchString: string): GetGamesV2Params {
  const { themes: _themes, themesWithTags: _themesWithTags, sorting, ...rest } = params
  const themes = getThemes(params)
  const isTyped = searchString && !params.searchString
  return {
    ...rest,
    ...(isTyped && unseen(params)),
    // A flag that is switched off is left out: `false` would exclude all new or popular games.
    filterNew: params.filterNew || undefined,
    filterPopular: params.filterPopular || undefined,
    sorting: sorting || DEFAULT_GAME_SORTING_TYPE_PARAMETER,
    searchString,
    ...(themes.length > 0 && { themes }),
  }
}

/** The filters of a tile. They replace all others, except for those that only links and sliders can set. */
export function toExploreParams(layout: GamesLayoutFragment): SearchGamesParams {
  const { gameIds: _gameIds, betAmountMax: _betAmountMax, ...params } = toGamesParams(layout)
  const none = Object.fromEntries(
    ['categories', 'studios', 'themes', 'volatility', ...flags, ...amounts].map(name => [name, undefined]),
  )
  return { ...none, ...params, sorting: params.sorting ?? DEFAULT_GAME_SORTING_TYPE_PARAMETER }
}
