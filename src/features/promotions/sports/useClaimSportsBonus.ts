import type { ESportsBonusStatus, ESportsBonusType } from '@/base/enums'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useClaimSportsBonusHook, useGetSportsBonusOverviewHook } from '@/store/api/sports-bonus'

const claimed: readonly ESportsBonusStatus[] = ['Active', 'Pending', 'Waiting', 'DeferredAward']

/** Takes a waiting free bet or bonus. */
export function useClaimSportsBonus(bonusAccountId: number, type?: ESportsBonusType) {
  const { t } = useTranslation()
  const claim = useClaimSportsBonusHook()
  const readBonuses = useGetSportsBonusOverviewHook()
  const isClaimed = async () =>
    (await readBonuses()).some(({ id, status }) => id === bonusAccountId && claimed.includes(status))
  return useWrite({
    changes: ['sportsBonus', bonusAccountId],
    guard: usePromotionFrozenGuard(),
    run: () => claim(bonusAccountId),
    lookUp: { find: isClaimed },
    findDone: isClaimed,
    toastId: 'ClaimSportBonusToast',
    // Only the stake of a free bet costs nothing: a risk-free one is paid back if it loses, and a bonus has to be played.
    success: t(
      type === 'FreeBet'
        ? 'profile.promotions.sport.activateSuccessMessage'
        : 'profile.promotions.playthroughBonus.activatePlaythroughBonusSuccessMessage',
    ),
    refusal: { general: 'profile.promotions.sport.activateErrorMessage' },
    refresh: refreshPromotions,
  })
}
