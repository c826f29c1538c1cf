import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getPromotionNames, type PromotionNameKey } from '@/store/helpers/getPromotionNames'
import { usePromotionConfigurations } from './usePromotionConfigurations'

/** What the operator calls its promotions, in the order of the keys; empty until it is known. */
export function usePromotionNames(keys: readonly PromotionNameKey[]) {
  const { appLanguage } = useAppLanguage()
  return getPromotionNames(keys, usePromotionConfigurations(), appLanguage)
}
