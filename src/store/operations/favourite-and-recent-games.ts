import { paged, read, write } from '@/store/operation'
import type { GamesPage, GetGamesV2Params } from './games'

export type GamePromotionInfo = {
  /** Null: no playthrough bonus applies to the player. */
  playthroughBonusInfo: PlaythroughBonusInfo | null
}

/** How a game counts for the playthrough bonus. */
export type PlaythroughBonusInfo = {
  /** The share of a bet that counts: 1 means 100 %. */
  scalingFactor: number
  isCashBalanceEligible: boolean
  isBonusBalanceEligible: boolean
}

export const favouriteAndRecentGames = {
  GetFavoriteGameIds: read('/v2/games/favorites/ids').answer<unknown>(),
  AddFavoriteGame: write('PUT', '/v2/games/favorites/{gameId}'),
  RemoveFavoriteGame: write('DELETE', '/v2/games/favorites/{gameId}'),
  GetGamePromotionInfo: read('/v2/games/{gameId}/promotion-info').answer<GamePromotionInfo>(),
  GetRecentGamesV2: paged('/v2/games/recent', 'currentPageNumber').query<GetGamesV2Params>().answer<GamesPage>(),
}
