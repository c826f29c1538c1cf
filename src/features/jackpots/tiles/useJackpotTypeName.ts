import type { EOperatorJackpotType } from '@/base/enums'
import { usePromotionConfigurations } from '@/common/promotions/usePromotionConfigurations'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'

export function useJackpotTypeName(type?: EOperatorJackpotType) {
  const { appLanguage } = useAppLanguage()
  const jackpots = usePromotionConfigurations()?.operatorJackpotConfigurations?.operatorJackpots
  return getTranslation(jackpots?.find(jackpot => jackpot.operatorJackpotType === type)?.translations, appLanguage)
}
