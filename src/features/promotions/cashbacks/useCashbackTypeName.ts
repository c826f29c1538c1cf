import { usePromotionConfigurations } from '@/common/promotions/usePromotionConfigurations'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getCashbackTranslations } from '@/store/helpers/getPromotionNames'
import { getTranslation } from '@/store/helpers/getTranslation'

export function useCashbackTypeName(cashbackType?: string) {
  const { appLanguage } = useAppLanguage()
  const configurations = usePromotionConfigurations()?.cashbackConfigurations?.cashbackTypes
  return getTranslation(getCashbackTranslations({ configurations, cashbackType }), appLanguage)
}
