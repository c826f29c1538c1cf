import { refreshPromotions } from '@/core/reading/refreshes'
import { useKeepOpen } from '@/core/screens/useKeepOpen'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useWrite } from '@/core/writing/useWrite'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelActionBundleHook } from '@/store/api/action-bundles'
import { leaveBundle } from './leaveBundle'
import { PromotionBundleSheet } from './PromotionBundleSheet'
import { useFindBundleEnd } from './useFindBundleEnd'

/** Asks before a whole bundle is given up. */
export function PromoBundleDeleteFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { promotionBundleId } = useParams('PromoBundleDeleteFormSheet')
  const cancel = useCancelActionBundleHook()

  const { run, isRunning } = useWrite({
    changes: ['promotionBundle', promotionBundleId],
    run: () => cancel(promotionBundleId),
    findDone: useFindBundleEnd(promotionBundleId),
    toastId: 'CancelPromotionBundleToast',
    success: t('profile.promotions.promotionBundles.cancelPromotionBundleSuccessMessage'),
    refusal: { general: 'profile.promotions.promotionBundles.cancelPromotionBundleErrorMessage' },
    refresh: refreshPromotions,
    onSuccess: () => leaveBundle(promotionBundleId),
    onFailure: close,
  })
  useKeepOpen(isRunning)

  return (
    <PromotionBundleSheet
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
          <Button type="tertiary" title={t('common.goBackButton')} disabled={isRunning} onPress={close} />
        </>
      }
    />
  )
}
