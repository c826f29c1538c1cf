import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { useActivateBoostHook } from '@/store/api/boosts'

/** Starts a waiting boost, named by the player's instance of it. */
export function useActivateBoost(isSports: boolean, onActivated?: () => unknown) {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const values = { boostFeatureName }
  const activate = useActivateBoostHook()

  return usePromotionAction({
    isFreezable: true,
    run: (boostId: number) => activate(boostId),
    toastId: 'ActivateBoostToast',
    success: t(`profile.promotions.boosts.activate${isSports ? 'Sports' : 'Games'}BoostSuccessMessage`, values),
    refusal: {
      group: 'profile.promotions.boosts.boostsBadRequestType',
      general: 'profile.promotions.boosts.activateErrorMessage',
      values,
    },
    onSuccess: onActivated,
  })
}
