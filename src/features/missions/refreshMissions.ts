import type { QueryClient } from '@tanstack/react-query'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { getGetPromotionCountsQueryKey } from '@/store/api/promotions'
import { getGetBoosterPackMissionQueryKey } from '@/store/booster-pack-client/api'

const refreshList = (client: QueryClient) => client.invalidateQueries({ queryKey: getGetBoosterPackMissionQueryKey() })

/** Reads the missions anew, and how many of them wait. */
export const refreshMissions = (client: QueryClient) =>
  Promise.all([refreshList(client), client.invalidateQueries({ queryKey: getGetPromotionCountsQueryKey() })])

/** The same after a claim: its prize may be money or any other promotion. */
export const refreshPrizes = (client: QueryClient) =>
  Promise.all([refreshList(client), refreshPromotions(client), refreshMoney(client)])
