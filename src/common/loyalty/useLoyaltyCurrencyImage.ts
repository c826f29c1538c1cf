import { usePromotionConfigurations } from '@/common/promotions/usePromotionConfigurations'

export const useLoyaltyCurrencyImage = () =>
  usePromotionConfigurations()?.loyaltyConfigurations?.loyaltyCurrency?.[0]?.images?.imageItems?.[0]
