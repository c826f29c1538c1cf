import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { useTranslation } from '@/i18n/useTranslation'
import { useClaimSportsBonusHook } from '@/store/api/sports-bonus'

/** Takes a waiting free bet or bonus. */
export function useClaimSportsBonus() {
  const { t } = useTranslation()
  const claim = useClaimSportsBonusHook()
  return usePromotionAction({
    isFreezable: true,
    run: (bonusAccountId: number) => claim(bonusAccountId),
    toastId: 'ClaimSportBonusToast',
    success: t('profile.promotions.sport.activateSuccessMessage'),
    refusal: { general: 'profile.promotions.sport.activateErrorMessage' },
  })
}
