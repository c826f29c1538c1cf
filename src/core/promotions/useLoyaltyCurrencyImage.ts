import { usePromotionConfigurations } from './usePromotionConfigurations'

export const useLoyaltyCurrencyImage = () =>
  usePromotionConfigurations()?.loyaltyConfigurations?.loyaltyCurrency?.[0]?.images?.imageItems?.[0]
