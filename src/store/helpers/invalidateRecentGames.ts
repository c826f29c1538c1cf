import type { QueryClient } from '@tanstack/react-query'
import {
  getGetRecentGamesV2InfiniteQueryKey,
  getGetRecentGamesV2QueryKey,
} from '@/store/api/favourite-and-recent-games'

/** After play, so that the game comes first in every list of recent games. */
export const invalidateRecentGames = (client: QueryClient) =>
  Promise.all(
    [getGetRecentGamesV2QueryKey(), getGetRecentGamesV2InfiniteQueryKey()].map(queryKey =>
      client.invalidateQueries({ queryKey }),
    ),
  )
