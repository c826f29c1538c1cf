import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { PromotionBundleConfirmationActionCard } from './PromotionBundleConfirmationActionCard'
import { PromotionBundleSheet } from './PromotionBundleSheet'

type PromoBundleSingleConfirmationProps = {
  items: ActionBundleAction[]
  names: string
  /** How many rewards the player gives up by this choice. */
  remainingCount: number
  isLoading: boolean
  onConfirm: () => void
  onCancel: () => void
}

/** Asks before the only reward of a bundle is taken. */
export function PromoBundleSingleConfirmation({
  items,
  names,
  remainingCount,
  ...rest
}: PromoBundleSingleConfirmationProps) {
  const { t } = useTranslation()
  return (
    <PromotionBundleSheet
      title={t('profile.promotions.promotionBundles.promoItem.claimConfirmationTitle', { names })}
      description={
        remainingCount > 0
          ? t('profile.promotions.promotionBundles.promoItem.claimConfirmationDescription', {
              count: remainingCount,
              names,
            })
          : t('profile.promotions.promotionBundles.promoItem.claimConfirmationDescriptionNone', { names })
      }
      buttons={
        <>
          <Button
            title={t('profile.promotions.promotionBundles.promoItem.claimConfirmationConfirmButton')}
            loading={rest.isLoading}
            onPress={rest.onConfirm}
          />
          <Button
            type="tertiary"
            title={t('profile.promotions.promotionBundles.promoItem.claimConfirmationCancelButton')}
            disabled={rest.isLoading}
            onPress={rest.onCancel}
          />
        </>
      }
    >
      {items.map(action => (
        <PromotionBundleConfirmationActionCard key={action.actionId} action={action} />
      ))}
    </PromotionBundleSheet>
  )
}
