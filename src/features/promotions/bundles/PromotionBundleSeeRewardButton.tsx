import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { useActionSubTypeLabel } from './useActionSubTypeLabel'
import { useOpenClaimedReward } from './useOpenClaimedReward'

type PromotionBundleSeeRewardButtonProps = { action: ActionBundleAction; onClose: () => unknown }

/** Leads to a claimed reward, if it has a place of its own. */
export function PromotionBundleSeeRewardButton({ action, onClose }: PromotionBundleSeeRewardButtonProps) {
  const { t } = useTranslation()
  const getLabel = useActionSubTypeLabel()
  const getOpener = useOpenClaimedReward()
  const [subType] = action.actionSubTypes ?? []
  const open = subType && getOpener(subType)

  if (!open)
    return (
      <Button title={t('profile.promotions.promotionBundles.promoItem.claimSuccessCloseButton')} onPress={onClose} />
    )
  const name = getLabel(subType) ?? ''
  return (
    <Button title={t('profile.promotions.promotionBundles.promoItem.claimSuccessSeeButton', { name })} onPress={open} />
  )
}
