import { paged } from '@/store/operation'
import type { GamesPage } from './games'

export type GetTestGamesV2Params = {
  resultsPerPage?: number
  /** Sent when empty, too. */
  searchString?: string
  currentPageNumber?: number
}

export const testGames = {
  GetTestGamesV2: paged('/v2/games/test', 'currentPageNumber').query<GetTestGamesV2Params>().answer<GamesPage>(),
}
