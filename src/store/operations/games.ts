import type { EDeviceType, EGameLaunchType, EGameSortingType, ELanguage, EReasonNotAllowedToPlay } from '@/base/enums'
import { paged, postRead, read } from '@/store/operation'
import type { MediaReference, PagingDetails, Translation } from '@/store/records/common'

export type GameV2 = {
  id: number
  name?: string
  urlName?: string
  gameStudio?: GameStudio
  imagesV2?: GameImagesV2
  isNew?: boolean
  isFeatured?: boolean
  isExclusive?: boolean
  isLive?: boolean
  hasJackpot?: boolean
  requiresLoginForDemo?: boolean
  activeConfiguration?: GameActiveConfiguration
}

export type GameImagesV2 = {
  thumbnailSquare?: MediaReference
  thumbnailLandscape?: MediaReference
  thumbnailPortrait?: MediaReference
  background?: MediaReference
  /** Playable only when the address ends in ".riv". */
  riveAnimation?: MediaReference
  previewVideo?: MediaReference
}

export type GameActiveConfiguration = {
  /** Return to player in percent: 96.5 means 96.5 %. */
  rtp?: number
  /** From 1 (low) to 5 (high). */
  volatility?: number
  /** Smallest stake in euro. */
  minBet?: number
  /** Largest win as a multiple of the stake; 0 means unknown. */
  maxMultiplier?: number
  paylines?: number
  hasDemo?: boolean
}

/** A game provider. Logos named "light" are for dark appearance, "dark" ones for light appearance. */
export type GameStudio = {
  name?: string
  urlName?: string
  image?: MediaReference
  logoColorLight?: MediaReference
  logoColorDark?: MediaReference
  miniLogoColorLight?: MediaReference
  miniLogoColorDark?: MediaReference
  logoGrey?: MediaReference
  logoWhite?: MediaReference
  logoBlack?: MediaReference
}

export type GameCategory = {
  /** The value of the search filter; players see `codeNameTranslations`. */
  name: string
  code: string
  codeNameTranslations?: Translation[]
  image?: MediaReference
  imageMetadataList?: { language: ELanguage; sourcePath: string }[]
}

export type GameTheme = GameCategory & {
  /** Labels that group themes; blank ones count as none. */
  tags?: string[]
}

export type GamesPage = { results?: GameV2[]; pagingDetails?: PagingDetails }

export type GamesByContentFilterPage = {
  games?: GamesPage
  description?: Translation[]
  /** Its description serves when the content filter has none. */
  scalingFactor?: { description?: Translation[] }
}

/** Three lists in rank order. */
export type GamesRtpRanking = {
  hottest?: RtpRankingEntry[]
  coolest?: RtpRankingEntry[]
  topWins?: RtpRankingEntry[]
  /** Length of the period over which the ranking was measured. */
  windowMinutes: number
}

export type RtpRankingEntry = {
  gameId: number
  /** A fraction, unlike the game's own: 0.97 means 97 %. */
  rtp: number
}

export type GetGamesV2Params = {
  resultsPerPage?: number
  currentPageNumber?: number
  /** `mobile` on tablets too. */
  filterDeviceType?: EDeviceType
  sorting?: EGameSortingType
  searchString?: string
  gameIds?: number[]
  /** Names of categories. */
  categories?: string[]
  /** URL names of studios. */
  studios?: string[]
  /** Names of themes. */
  themes?: string[]
  filterFeatured?: boolean
  filterNew?: boolean
  filterPopular?: boolean
  filterLive?: boolean
  filterHasJackpot?: boolean
  filterExclusive?: boolean
  volatility?: number[]
  /** Bounds of the smallest stake in euro. */
  betAmountMin?: number
  betAmountMax?: number
  maxMultiplier?: number
}

export type GetGamesByContentFilterAndScalingFactorParams = {
  contentFilterIds?: number[]
  scalingFactorId?: number
  sorting?: EGameSortingType
  searchString?: string
  resultsPerPage?: number
  currentPageNumber?: number
}

export type GetGameGroupsParams = {
  isLive?: boolean | null
  order?: string | null
  sorting?: string | null
}

export type GetGamesThemesV2Params = {
  sorting?: string | null
  order?: string | null
  tags?: string[] | null
  useTags?: boolean
}

export type LaunchGameRequest = {
  studioUrlName: string
  gameUrlName: string
  language: ELanguage
  /** Where the game returns the player. */
  exitUrl: string
}

export type GameLaunchResponse = {
  /** Which of the next two fields carries the game. */
  gameLaunchType: EGameLaunchType
  /** A whole page that starts the game. */
  html?: string
  url?: string
  images?: { background?: string }
}

/** The body of a refused launch. */
export type GameLaunchError = {
  canUseBalancesForGame: boolean
  reasonsNotAllowedToPlay?: EReasonNotAllowedToPlay[]
}

export const games = {
  GetGamesV2: paged('/v2/games', 'currentPageNumber').query<GetGamesV2Params>().answer<GamesPage>(),
  GetGamesByGameIDs: read('/v2/games/game-ids').query<Record<string, never>>().answer<unknown>(),
  GetGamesByContentFilter: paged('/v2/games/contentfilter', 'currentPageNumber')
    .query<Record<string, never>>()
    .answer<unknown>(),
  GetGamesRtpRanking: read('/v2/games/rtp-ranking')
    .query<{ filterDeviceType?: EDeviceType }>()
    .answer<GamesRtpRanking>(),
  GetGamesByScalingFactor: paged('/v2/games/scalingfactor', 'currentPageNumber')
    .query<Record<string, never>>()
    .answer<unknown>(),
  GetGamesByContentFilterAndScalingFactor: paged('/v2/games/contentfilters-scalingfactor', 'currentPageNumber')
    .query<GetGamesByContentFilterAndScalingFactorParams>()
    .answer<GamesByContentFilterPage>(),
  GetGameV2: read('/v2/games/{gameId}').answer<GameV2>(),
  GetGamesByJackpotV2: read('/v2/games/jackpot/{jackpotId}/games').answer<unknown>(),
  GetGameByUrlV2: read('/v2/games/{studioUrlName}/{gameUrlName}').query<Record<string, never>>().answer<unknown>(),
  GetGamesCategoriesV2: read('/v2/games/categories').query<GetGameGroupsParams>().list<GameCategory>(),
  GetGameStudiosV2: read('/v2/games/studios').query<GetGameGroupsParams>().list<GameStudio>(),
  GetGamesThemesV2: read('/v2/games/themes').query<GetGamesThemesV2Params>().list<GameTheme>(),
  LaunchGameCash: postRead('/v2/games/launch/cash').body<LaunchGameRequest>().answer<GameLaunchResponse>(),
  LaunchGameDemo: postRead('/v2/games/launch/demo').body<LaunchGameRequest>().answer<GameLaunchResponse>(),
}
