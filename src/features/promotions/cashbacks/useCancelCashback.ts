import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelCashbackHook } from '@/store/api/cashbacks'

/** Gives up a cashback with all that it has earned. */
export function useCancelCashback(id: number, onCancelled?: () => unknown) {
  const { t } = useTranslation()
  const [cashbackFeatureName = ''] = usePromotionNames(['CashbackName'])
  const values = { cashbackFeatureName }
  const cancel = useCancelCashbackHook()

  return useWrite({
    changes: ['cashback', id],
    run: () => cancel(id),
    toastId: 'CancelCashbackToast',
    success: t('profile.promotions.cashback.cancelCashbackSuccessMessage', values),
    refusal: { general: 'profile.promotions.cashback.cancelCashbackErrorMessage', values },
    refresh: refreshPromotions,
    onSuccess: onCancelled,
  })
}
