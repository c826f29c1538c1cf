import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelCashbackHook } from '@/store/api/cashbacks'

/** Gives up a cashback with all that it has earned. */
export function useCancelCashback(onCancelled?: () => unknown) {
  const { t } = useTranslation()
  const [cashbackFeatureName = ''] = usePromotionNames(['CashbackName'])
  const values = { cashbackFeatureName }
  const cancel = useCancelCashbackHook()

  return usePromotionAction({
    run: (id: number) => cancel(id),
    toastId: 'CancelCashbackToast',
    success: t('profile.promotions.cashback.cancelCashbackSuccessMessage', values),
    refusal: { general: 'profile.promotions.cashback.cancelCashbackErrorMessage', values },
    onSuccess: onCancelled,
  })
}
