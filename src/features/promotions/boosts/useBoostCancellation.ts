import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelBoostHook } from '@/store/api/boosts'

/** Gives up a boost, named by the player's instance of it. */
export function useBoostCancellation(onCancelled?: () => unknown) {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const values = { boostFeatureName }
  const cancel = useCancelBoostHook()

  return usePromotionAction({
    run: (boostId: number) => cancel(boostId),
    toastId: 'CancelBoostToast',
    success: t('profile.promotions.boosts.cancelBoostSuccessMessage', values),
    refusal: { general: 'profile.promotions.boosts.cancelBoostErrorMessage', values },
    onSuccess: onCancelled,
  })
}
