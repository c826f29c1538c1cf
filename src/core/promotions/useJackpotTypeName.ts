import { useAppLanguage } from '@/core/base/useAppLanguage'
import type { EOperatorJackpotType } from '@/store/enums'
import { getTranslation } from '@/store/helpers/getTranslation'
import { usePromotionConfigurations } from './usePromotionConfigurations'

export function useJackpotTypeName(type?: EOperatorJackpotType) {
  const { appLanguage } = useAppLanguage()
  const jackpots = usePromotionConfigurations()?.operatorJackpotConfigurations?.operatorJackpots
  return getTranslation(jackpots?.find(jackpot => jackpot.operatorJackpotType === type)?.translations, appLanguage)
}
