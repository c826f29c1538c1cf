import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { useClaimSportsBoostedAccountHook } from '@/store/api/sports-boosted-account'

/** Takes a waiting boost on sports bets. */
export function useClaimBoostedAccount(onClaimed?: () => unknown) {
  const { t } = useTranslation()
  const [sportsBoostedAccountName = ''] = usePromotionNames(['SportsBoostedAccountName'])
  const values = { sportsBoostedAccountName }
  const claim = useClaimSportsBoostedAccountHook()
  return usePromotionAction({
    isFreezable: true,
    run: (boostedAccountId: number) => claim(boostedAccountId),
    toastId: 'ClaimBoostedAccountToast',
    success: t('profile.promotions.sport.boostedAccounts.activateSuccessMessage', values),
    refusal: { general: 'profile.promotions.sport.boostedAccounts.activateErrorMessage', values },
    onSuccess: onClaimed,
  })
}
