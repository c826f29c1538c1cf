import { useGetPromotionsCancelledOnWithdrawal } from '@/store/api/promotions'

/** What a withdrawal would cost the player. An older answer may lack what has been given since, and counts as none. */
export const useLostPromotions = ({ enabled = true } = {}) =>
  useGetPromotionsCancelledOnWithdrawal({ query: { staleTime: 60_000, enabled } })
