import { useFocusEffect } from '@react-navigation/native'
import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { refreshMoney } from '@/core/reading/refreshes'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetPlaythroughBonusOverviewQueryKey } from '@/store/api/bonuses'
import { getGetBoostsOverviewV2QueryKey } from '@/store/api/boosts'
import { getGetCashbacksOverviewQueryKey } from '@/store/api/cashbacks'
import { getGetFreeSpinsHistoryInfiniteQueryKey, getGetFreeSpinsQueryKey } from '@/store/api/free-spins'
import { getGetPromotionCountsQueryKey } from '@/store/api/promotions'
import { getGetBoosterPackMissionQueryKey } from '@/store/booster-pack-client/api'
import { invalidateRecentGames } from '@/store/helpers/invalidateRecentGames'

/** The promotions that a game may have used or won, and the permission to play on. */
export const readsChangedByGames: QueryKey[] = [
  getGetPromotionCountsQueryKey(),
  getGetFreeSpinsQueryKey(),
  getGetFreeSpinsHistoryInfiniteQueryKey(),
  getGetBoostsOverviewV2QueryKey(),
  getGetCashbacksOverviewQueryKey(),
  getGetPlaythroughBonusOverviewQueryKey(),
  getGetBoosterPackMissionQueryKey(),
  getGetAuthenticatedStartupQueryKey(),
]

/** Reads money and recent games again, and more where given, each time the player leaves or a sheet opens above the game. */
export function useRefreshAfterPlay(more?: readonly QueryKey[]) {
  const client = useQueryClient()

  useFocusEffect(
    useCallback(
      () => () => {
        void refreshMoney(client)
        void invalidateRecentGames(client)
        for (const queryKey of more ?? []) void client.invalidateQueries({ queryKey })
      },
      [client, more],
    ),
  )
}
