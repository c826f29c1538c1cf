import { paged } from '@/store/operation'
import type { GamesPage } from '@/store/records/games'
import type { GetTestGamesV2Params } from '@/store/records/test-games'

export const testGames = {
  GetTestGamesV2: paged('/v2/games/test', 'currentPageNumber').query<GetTestGamesV2Params>().answer<GamesPage>(),
}
