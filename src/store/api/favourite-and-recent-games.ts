// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { favouriteAndRecentGames } from '@/store/operations/favourite-and-recent-games'

export const {
  getGetFavoriteGameIdsUrl,
  useGetFavoriteGameIdsHook,
  getGetFavoriteGameIdsQueryKey,
  useGetFavoriteGameIdsQueryOptions,
  useGetFavoriteGameIds,
  getAddFavoriteGameUrl,
  useAddFavoriteGameHook,
  getAddFavoriteGameMutationKey,
  useAddFavoriteGameMutationOptions,
  useAddFavoriteGame,
  getRemoveFavoriteGameUrl,
  useRemoveFavoriteGameHook,
  getRemoveFavoriteGameMutationKey,
  useRemoveFavoriteGameMutationOptions,
  useRemoveFavoriteGame,
  getGetGamePromotionInfoUrl,
  useGetGamePromotionInfoHook,
  getGetGamePromotionInfoQueryKey,
  useGetGamePromotionInfoQueryOptions,
  useGetGamePromotionInfo,
  getGetRecentGamesV2Url,
  useGetRecentGamesV2Hook,
  getGetRecentGamesV2QueryKey,
  useGetRecentGamesV2QueryOptions,
  useGetRecentGamesV2,
  getGetRecentGamesV2InfiniteQueryKey,
  useGetRecentGamesV2InfiniteQueryOptions,
  useGetRecentGamesV2Infinite,
} = createFamily(favouriteAndRecentGames)
