import type { QueryClient } from '@tanstack/react-query'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { getGetBoosterPackTokenQueryKey } from '@/store/api/booster-packs'
import { getGetPromotionCountsQueryKey } from '@/store/api/promotions'
import { getGetBoosterPackMissionQueryKey } from '@/store/booster-pack-client/api'

/** If the list can't be read, its token may have expired. A new token makes the list load again by itself. */
async function refreshList(client: QueryClient) {
  const queryKey = getGetBoosterPackMissionQueryKey()
  await client.invalidateQueries({ queryKey })
  const failed = client.getQueryCache().findAll({ queryKey, predicate: ({ state }) => state.status === 'error' })
  if (failed.length) await client.refetchQueries({ queryKey: getGetBoosterPackTokenQueryKey() })
}

/** Reads the missions anew, and how many of them wait. */
export const refreshMissions = (client: QueryClient) =>
  Promise.all([refreshList(client), client.invalidateQueries({ queryKey: getGetPromotionCountsQueryKey() })])

/** The same after a claim: its prize may be money or any other promotion. */
export const refreshPrizes = (client: QueryClient) =>
  Promise.all([refreshList(client), refreshPromotions(client), refreshMoney(client)])
