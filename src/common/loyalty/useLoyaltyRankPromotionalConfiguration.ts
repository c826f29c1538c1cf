import type { ELoyaltyRank } from '@/base/enums'
import { usePromotionConfigurations } from '@/common/promotions/usePromotionConfigurations'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { ConfiguredImages } from '@/store/operations/configuration'

const getPicture = (images?: ConfiguredImages) => ({ uri: images?.imageItems?.[0]?.imageSourcePath ?? undefined })

/** How the operator names and draws a loyalty rank. */
export function useLoyaltyRankPromotionalConfiguration(rank?: ELoyaltyRank) {
  const { appLanguage } = useAppLanguage()
  const ranks = usePromotionConfigurations()?.loyaltyConfigurations?.loyaltyRanks
  const configuration = ranks?.find(({ loyaltyRankType }) => loyaltyRankType === rank)

  return {
    loyaltyRankName: getTranslation(configuration?.translations, appLanguage),
    loyaltyRankIcon: getPicture(configuration?.images),
    loyaltyRankBackground: getPicture(configuration?.backgroundImages),
  }
}
