import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useActivateBoostHook, useGetBoostsOverviewV2Hook } from '@/store/api/boosts'

/** Starts a waiting boost, named by the player's instance of it. */
export function useActivateBoost(boostId: number, isSports: boolean, onActivated?: () => unknown) {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const values = { boostFeatureName }
  const activate = useActivateBoostHook()
  const readBoosts = useGetBoostsOverviewV2Hook()

  async function isActive() {
    const { boostsOverview = [] } = await readBoosts({ status: 'Active', pageSize: 100 })
    return boostsOverview.some(({ boostUserState }) => boostUserState?.id === boostId)
  }

  return useWrite({
    changes: ['boost', boostId],
    guard: usePromotionFrozenGuard(),
    run: () => activate(boostId),
    lookUp: { find: isActive },
    toastId: 'ActivateBoostToast',
    success: t(`profile.promotions.boosts.activate${isSports ? 'Sports' : 'Games'}BoostSuccessMessage`, values),
    refusal: {
      group: 'profile.promotions.boosts.boostsBadRequestType',
      general: 'profile.promotions.boosts.activateErrorMessage',
      values,
    },
    refresh: refreshPromotions,
    onSuccess: onActivated,
  })
}
