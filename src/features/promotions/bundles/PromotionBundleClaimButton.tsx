import { useNavigation } from '@react-navigation/native'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { Button } from '@/design-system/atoms/Button'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import type { ActionBundleAction } from '@/store/operations/action-bundles'

export type PromotionBundlePicks = {
  promotionBundleId: number
  maximumClaimableActions: number
  actions: readonly ActionBundleAction[]
  pickedIds: readonly number[]
}

/** Goes on with what is picked. */
export function PromotionBundleClaimButton({ pickedIds, actions, ...bundle }: PromotionBundlePicks) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const guard = usePromotionFrozenGuard()
  const items = pickedIds.flatMap(id => actions.find(({ actionId }) => actionId === id) ?? [])

  function claim() {
    if (items.length) {
      const remainingCount = actions.length - items.length
      return navigation.navigate('PromoBundleConfirmationFormSheet', { ...bundle, items, remainingCount })
    }
    const description = t('profile.promotions.promotionBundles.promoItem.selectAtLeastOne')
    return useToasts.getState().show({ description }, { type: 'info', id: 'PromotionBundlePickEmptyToast' })
  }

  return (
    <Button
      title={t('profile.promotions.promotionBundles.promoItem.claimButton', {
        count: bundle.maximumClaimableActions,
        picked: items.length,
      })}
      onPress={() => guard(claim)}
    />
  )
}
