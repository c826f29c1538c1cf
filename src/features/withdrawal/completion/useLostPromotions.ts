import { useGetPromotionsCancelledOnWithdrawal } from '@/store/api/promotions'

/** What a withdrawal would cost the player. An older answer may lack new promotions, so it is not used. */
export const useLostPromotions = ({ enabled = true } = {}) =>
  useGetPromotionsCancelledOnWithdrawal({ query: { staleTime: 60_000, enabled } })
