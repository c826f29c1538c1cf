import { usePromotionConfigurations } from '@/common/promotions/usePromotionConfigurations'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import type { EOperatorJackpotType } from '@/store/enums'
import { getTranslation } from '@/store/helpers/getTranslation'

export function useJackpotTypeName(type?: EOperatorJackpotType) {
  const { appLanguage } = useAppLanguage()
  const jackpots = usePromotionConfigurations()?.operatorJackpotConfigurations?.operatorJackpots
  return getTranslation(jackpots?.find(jackpot => jackpot.operatorJackpotType === type)?.translations, appLanguage)
}
