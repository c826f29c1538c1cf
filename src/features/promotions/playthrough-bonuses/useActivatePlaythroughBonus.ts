import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useActivatePlaythroughBonusHook } from '@/store/api/bonuses'
import { refreshBonusMoney } from './refreshBonusMoney'
import { useReadBonusState } from './useReadBonusState'

/** Puts a waiting bonus to use. */
export function useActivatePlaythroughBonus(id: number, onActivated?: () => unknown) {
  const { t } = useTranslation()
  const activate = useActivatePlaythroughBonusHook()
  const readState = useReadBonusState(id)

  return useWrite({
    changes: ['playthroughBonus', id],
    guard: usePromotionFrozenGuard(),
    run: () => activate(id),
    lookUp: { find: async () => (await readState()) === 'inUse' },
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
