import { useGetPromotionConfigurations } from '@/store/api/configuration'

/** How the operator names its promotions, ranks and jackpots. */
export const usePromotionConfigurations = () =>
  useGetPromotionConfigurations({ query: { staleTime: 10_000_000, gcTime: Infinity } }).data
