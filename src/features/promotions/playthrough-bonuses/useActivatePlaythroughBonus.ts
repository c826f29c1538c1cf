import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { useTranslation } from '@/i18n/useTranslation'
import { useActivatePlaythroughBonusHook } from '@/store/api/bonuses'
import { refreshBonusMoney } from './refreshBonusMoney'

/** Puts a waiting bonus to use. */
export function useActivatePlaythroughBonus(onActivated?: () => unknown) {
  const { t } = useTranslation()
  const activate = useActivatePlaythroughBonusHook()

  return usePromotionAction({
    isFreezable: true,
    run: (id: number) => activate(id),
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
