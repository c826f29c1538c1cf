import type { Duration } from 'date-fns'
import { endOfDay } from 'date-fns/endOfDay'
import { sub } from 'date-fns/sub'
import type { EGameSortingType } from '@/base/enums'
import { pickPresent } from '@/base/pickPresent'
import type { GetGameGroupsParams, GetGamesThemesV2Params, GetGamesV2Params } from '@/store/operations/games'
import type { GetRecentWinsParams, GetTopWinsParams } from '@/store/operations/general'
import type { TimeSpan } from './contentKinds'
import type { GamesLayoutFragment } from './documents/layouts'
import type { GamesSliderFragment } from './documents/sliders'

const mapAny = <Item, Value>(items: Item[] | null, toValue: (item: Item) => Value) =>
  items?.length ? items.map(toValue) : undefined

/** The games that an editor has chosen for a slider or a tab. */
export function toGamesParams(config: GamesSliderFragment | GamesLayoutFragment | null | undefined): GetGamesV2Params {
  if (!config) return {}
  return pickPresent({
    sorting: config.sorting as EGameSortingType | null,
    gameIds: mapAny(config.games, ({ id }) => id),
    categories: mapAny(config.categories, ({ name }) => name),
    studios: mapAny(config.studios, ({ urlName }) => urlName),
    themes: mapAny(config.themes, ({ name }) => name),
    filterFeatured: config.filterFeatured,
    filterNew: config.filterNew,
    filterPopular: config.filterPopular,
    filterLive: config.filterLive,
    filterHasJackpot: config.filterHasJackpot,
    filterExclusive: config.filterExclusive,
    searchString: config.searchString,
    maxMultiplier: config.maxMultiplier,
    betAmountMin: config.betAmountMin,
    betAmountMax: config.betAmountMax,
    volatility: config.volatility?.map(Number),
  })
}

type Groups = { isLive: boolean | null; sorting: string | null; order: string | null }

/** For categories and studios alike. */
export const toGroupsParams = ({ isLive, sorting, order }: Groups): GetGameGroupsParams =>
  pickPresent({ isLive, sorting, order })

type Themes = { sorting: string | null; order: string | null; tags: (string | null)[] | null }

/** A single blank tag is how editors ask for themes without tags. */
export function toThemesParams({ sorting, order, tags }: Themes): GetGamesThemesV2Params {
  const named = tags?.filter(tag => tag !== null).filter(tag => tag.trim()) ?? []
  return {
    ...pickPresent({ sorting, order }),
    tags: named.length ? named : null,
    useTags: named.length > 0 || tags?.length !== 1,
  }
}

type Wins = { isLive: boolean | null; gameTypes: (string | null)[] | null }

export const toRecentWinsParams = ({ isLive, gameTypes }: Wins): GetRecentWinsParams =>
  pickPresent({ isLive, gametypes: gameTypes?.filter(type => type !== null) })

const durations: Partial<Record<string, Duration>> = {
  OneWeek: { weeks: 1 },
  TwoWeeks: { weeks: 2 },
  OneMonth: { months: 1 },
  TwoMonths: { months: 2 },
  ThreeMonths: { months: 3 },
  SixMonths: { months: 6 },
  OneYear: { years: 1 },
  TwoYears: { years: 2 },
  ThreeYears: { years: 3 },
  AllTime: { years: 30 },
} satisfies Record<TimeSpan, Duration>

type TopWins = Wins & { timeSpan?: string | null; topWinningsTimeSpan?: string | null }

/** Whole days that end with today, in the time zone of the device. */
export function toTopWinsParams(config: TopWins, now: number): GetTopWinsParams {
  const end = endOfDay(now)
  const start = sub(end, durations[config.timeSpan || config.topWinningsTimeSpan || 'TwoWeeks'] ?? { weeks: 2 })
  return { ...toRecentWinsParams(config), startdate: start.getTime() / 1000, enddate: end.getTime() / 1000 }
}
