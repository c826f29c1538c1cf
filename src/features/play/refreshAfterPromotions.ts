import type { QueryClient } from '@tanstack/react-query'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { getGetBoosterPackOverviewQueryKey } from '@/store/api/booster-packs'

/** What a page with promotions may have given the player. */
export function refreshAfterPromotions(client: QueryClient) {
  void refreshMoney(client)
  void refreshPromotions(client)
  void client.invalidateQueries({ queryKey: getGetBoosterPackOverviewQueryKey() })
}
