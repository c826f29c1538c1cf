import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getBoostTranslations } from '@/store/helpers/getPromotionNames'
import { getTranslation } from '@/store/helpers/getTranslation'
import { usePromotionConfigurations } from './usePromotionConfigurations'

export function useBoostTypeName(boostType?: string) {
  const { appLanguage } = useAppLanguage()
  const configurations = usePromotionConfigurations()?.boostConfigurations?.boosts
  return getTranslation(getBoostTranslations({ configurations, boostType }), appLanguage)
}
