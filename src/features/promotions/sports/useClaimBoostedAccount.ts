import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import {
  useClaimSportsBoostedAccountHook,
  useGetSportsBoostedAccountOverviewHook,
} from '@/store/api/sports-boosted-account'

/** Takes a waiting boost on sports bets. */
export function useClaimBoostedAccount(boostedAccountId: number, onClaimed?: () => unknown) {
  const { t } = useTranslation()
  const [sportsBoostedAccountName = ''] = usePromotionNames(['SportsBoostedAccountName'])
  const values = { sportsBoostedAccountName }
  const claim = useClaimSportsBoostedAccountHook()
  const readAccounts = useGetSportsBoostedAccountOverviewHook()
  const isClaimed = async () =>
    (await readAccounts()).some(({ id, status }) => id === boostedAccountId && status === 'Awarded')
  return useWrite({
    changes: ['boostedAccount', boostedAccountId],
    guard: usePromotionFrozenGuard(),
    run: () => claim(boostedAccountId),
    lookUp: { find: isClaimed },
    findDone: isClaimed,
    toastId: 'ClaimBoostedAccountToast',
    success: t('profile.promotions.sport.boostedAccounts.activateSuccessMessage', values),
    refusal: { general: 'profile.promotions.sport.boostedAccounts.activateErrorMessage', values },
    refresh: refreshPromotions,
    onSuccess: onClaimed,
  })
}
