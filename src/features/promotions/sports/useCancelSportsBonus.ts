import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelSportsBonusAccountHook, useGetSportsBonusOverviewHook } from '@/store/api/sports-bonus'

/** Gives up a free bet or bonus. */
export function useCancelSportsBonus(bonusAccountId: number) {
  const { t } = useTranslation()
  const cancel = useCancelSportsBonusAccountHook()
  const readBonuses = useGetSportsBonusOverviewHook()
  return useWrite({
    changes: ['sportsBonus', bonusAccountId],
    run: () => cancel(bonusAccountId),
    // It may also have been used up or have expired.
    findDone: async () =>
      (await readBonuses()).every(({ id }) => id !== bonusAccountId) &&
      t('profile.promotions.promotionBundles.promoItem.errors.actionBundleHasTerminalState'),
    toastId: 'CancelSportsBonusToast',
    success: t('profile.promotions.sport.cancelSuccessMessage'),
    refusal: { general: 'profile.promotions.sport.cancelErrorMessage' },
    refresh: refreshPromotions,
  })
}
