import { useState } from 'react'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import { getPickedIds } from './bundleRules'

/** The rewards that the player has picked, in that order. */
export function usePromotionBundlePickSelection(max: number) {
  const { t } = useTranslation()
  const [pickedIds, setPickedIds] = useState<readonly number[]>([])

  function togglePick(actionId: number) {
    const next = getPickedIds(pickedIds, actionId, max)
    if (next) return setPickedIds(next)
    const description = t('profile.promotions.promotionBundles.promoItem.maxClaimReached', { max })
    return useToasts.getState().show({ description }, { type: 'info', id: 'PromotionBundleMaxClaimToast' })
  }

  return { pickedIds, isPicked: (actionId: number) => pickedIds.includes(actionId), togglePick, isMultiPick: max > 1 }
}
