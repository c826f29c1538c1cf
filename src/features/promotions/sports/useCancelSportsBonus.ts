import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelSportsBonusAccountHook } from '@/store/api/sports-bonus'

/** Gives up a free bet or bonus. */
export function useCancelSportsBonus() {
  const { t } = useTranslation()
  const cancel = useCancelSportsBonusAccountHook()
  return usePromotionAction({
    run: (bonusAccountId: number) => cancel(bonusAccountId),
    toastId: 'CancelSportsBonusToast',
    success: t('profile.promotions.sport.cancelSuccessMessage'),
    refusal: { general: 'profile.promotions.sport.cancelErrorMessage' },
  })
}
