import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useClaimSportsBonusHook } from '@/store/api/sports-bonus'

/** Takes a waiting free bet or bonus. */
export function useClaimSportsBonus(bonusAccountId: number) {
  const { t } = useTranslation()
  const claim = useClaimSportsBonusHook()
  return useWrite({
    changes: ['sportsBonus', bonusAccountId],
    guard: usePromotionFrozenGuard(),
    run: () => claim(bonusAccountId),
    toastId: 'ClaimSportBonusToast',
    success: t('profile.promotions.sport.activateSuccessMessage'),
    refusal: { general: 'profile.promotions.sport.activateErrorMessage' },
    refresh: refreshPromotions,
  })
}
