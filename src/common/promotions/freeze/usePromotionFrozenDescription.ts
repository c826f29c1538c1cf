import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { usePromotionFreeze } from './usePromotionFreeze'

/** Why the player's promotions are frozen. */
export function usePromotionFrozenDescription() {
  const { t } = useTranslation()
  return usePromotionFreeze()
    .reasonsFrozen.map(reason =>
      t(findTextKey('common.reasonPromotionFrozen', reason) ?? 'common.reasonPromotionFrozen.unknown'),
    )
    .join(' ')
}
