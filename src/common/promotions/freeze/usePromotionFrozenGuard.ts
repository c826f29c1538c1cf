import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import { usePromotionFreeze } from './usePromotionFreeze'
import { usePromotionFrozenDescription } from './usePromotionFrozenDescription'

/**
 * Runs what a player does with a promotion, or says why promotions are frozen: `guard(claim)`.
 * Its answer tells which, so it also serves as the guard of `useAction`.
 */
export function usePromotionFrozenGuard() {
  const { t } = useTranslation()
  const { isFrozen } = usePromotionFreeze()
  const description = usePromotionFrozenDescription()

  return (action?: () => unknown) => {
    if (isFrozen) {
      const title = t('common.promotionFrozen.title')
      useToasts.getState().show({ title, description }, { type: 'error', id: 'PromotionFrozenToast' })
    } else action?.()
    return !isFrozen
  }
}
