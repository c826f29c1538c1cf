import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelActionBundleHook } from '@/store/api/action-bundles'
import { leaveBundle } from './leaveBundle'
import { PromotionBundleSheet } from './PromotionBundleSheet'

/** Asks before a whole bundle is given up. */
export function PromoBundleDeleteFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { promotionBundleId } = useParams('PromoBundleDeleteFormSheet')
  const cancel = useCancelActionBundleHook()

  const { run, isRunning } = usePromotionAction({
    async run() {
      try {
        await cancel(promotionBundleId)
      } catch (error) {
        close()
        throw error
      }
    },
    toastId: 'CancelPromotionBundleToast',
    success: t('profile.promotions.promotionBundles.cancelPromotionBundleSuccessMessage'),
    refusal: { general: 'profile.promotions.promotionBundles.cancelPromotionBundleErrorMessage' },
    onSuccess: () => leaveBundle(promotionBundleId),
  })

  return (
    <PromotionBundleSheet
      isLow
      title={t('profile.promotions.promotionBundles.deleteBundleSheetTitle')}
      description={t('profile.promotions.promotionBundles.deleteBundleSheetDescription')}
      buttons={
        <>
          <Button
            type="secondary"
            color="error"
            title={t('profile.promotions.promotionBundles.deleteBundleSheetConfirmButton')}
            loading={isRunning}
            onPress={() => run()}
          />
          <Button
            type="tertiary"
            title={t('profile.promotions.promotionBundles.promoItem.claimConfirmationCancelButton')}
            onPress={close}
          />
        </>
      }
    />
  )
}
