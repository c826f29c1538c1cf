import { useAppLanguage } from '@/core/base/useAppLanguage'
import { getCashbackTranslations } from '@/store/helpers/getPromotionNames'
import { getTranslation } from '@/store/helpers/getTranslation'
import { usePromotionConfigurations } from './usePromotionConfigurations'

export function useCashbackTypeName(cashbackType?: string) {
  const { appLanguage } = useAppLanguage()
  const configurations = usePromotionConfigurations()?.cashbackConfigurations?.cashbackTypes
  return getTranslation(getCashbackTranslations({ configurations, cashbackType }), appLanguage)
}
