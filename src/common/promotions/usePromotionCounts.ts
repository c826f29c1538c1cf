import { useGetPromotionCounts } from '@/store/api/promotions'
import type { ReadOptions } from '@/store/family'
import type { PromotionCounts } from '@/store/operations/promotions'

/** How many promotions wait for the player. */
export const usePromotionCounts = (options?: ReadOptions<PromotionCounts>['query']) =>
  useGetPromotionCounts({ query: { staleTime: 1_000_000, ...options } }).data
