import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelSportsBonusAccountHook } from '@/store/api/sports-bonus'

/** Gives up a free bet or bonus. */
export function useCancelSportsBonus(bonusAccountId: number) {
  const { t } = useTranslation()
  const cancel = useCancelSportsBonusAccountHook()
  return useWrite({
    changes: ['sportsBonus', bonusAccountId],
    run: () => cancel(bonusAccountId),
    toastId: 'CancelSportsBonusToast',
    success: t('profile.promotions.sport.cancelSuccessMessage'),
    refusal: { general: 'profile.promotions.sport.cancelErrorMessage' },
    refresh: refreshPromotions,
  })
}
