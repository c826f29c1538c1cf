import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useActivatePlaythroughBonusHook, useGetPlaythroughBonusOverviewHook } from '@/store/api/bonuses'
import { refreshBonusMoney } from './refreshBonusMoney'

/** Puts a waiting bonus to use. */
export function useActivatePlaythroughBonus(id: number, onActivated?: () => unknown) {
  const { t } = useTranslation()
  const activate = useActivatePlaythroughBonusHook()
  const readBonuses = useGetPlaythroughBonusOverviewHook()

  async function isInUse() {
    const { activePlaythroughBonus, queuedPlaythroughBonuses = [] } = await readBonuses()
    return [activePlaythroughBonus, ...queuedPlaythroughBonuses].some(bonus => bonus?.id === id)
  }

  return useWrite({
    changes: ['playthroughBonus', id],
    guard: usePromotionFrozenGuard(),
    run: () => activate(id),
    lookUp: { find: isInUse },
    findDone: isInUse,
    toastId: 'ActivatePlaythroughBonusToast',
    success: t('profile.promotions.playthroughBonus.activatePlaythroughBonusSuccessMessage'),
    refusal: {
      group: 'profile.promotions.playthroughBonus.errors',
      general: 'profile.promotions.playthroughBonus.activatePlaythroughBonusErrorMessage',
    },
    refresh: refreshBonusMoney,
    onSuccess: onActivated,
  })
}
