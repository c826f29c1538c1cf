import { paged, read, write } from '@/store/operation'
import type { GamePromotionInfo } from '@/store/records/favourite-and-recent-games'
import type { GamesPage, GetGamesV2Params } from '@/store/records/games'

export const favouriteAndRecentGames = {
  GetFavoriteGameIds: read('/v2/games/favorites/ids').answer<unknown>(),
  AddFavoriteGame: write('PUT', '/v2/games/favorites/{gameId}'),
  RemoveFavoriteGame: write('DELETE', '/v2/games/favorites/{gameId}'),
  GetGamePromotionInfo: read('/v2/games/{gameId}/promotion-info').answer<GamePromotionInfo>(),
  GetRecentGamesV2: paged('/v2/games/recent', 'currentPageNumber').query<GetGamesV2Params>().answer<GamesPage>(),
}
