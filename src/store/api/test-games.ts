// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { testGames } from '@/store/operations/test-games'

export const {
  getGetTestGamesV2Url,
  useGetTestGamesV2Hook,
  getGetTestGamesV2QueryKey,
  useGetTestGamesV2QueryOptions,
  useGetTestGamesV2,
  getGetTestGamesV2InfiniteQueryKey,
  useGetTestGamesV2InfiniteQueryOptions,
  useGetTestGamesV2Infinite,
} = createFamily(testGames)
