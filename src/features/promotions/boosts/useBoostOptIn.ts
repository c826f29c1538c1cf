import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useOptInOutForOptInItemHook } from '@/store/api/opt-in-items'
import { useReadBoosts } from './useReadBoosts'

/** Takes part in a boost or stops doing so. The boost goes by its own id here; its buttons show the outcome. */
export function useBoostOptIn(boostId: number, optIn: boolean) {
  const [boostFeatureName = '', boostsFeatureName = ''] = usePromotionNames(['BoostName', 'BoostsName'])
  const guard = usePromotionFrozenGuard()
  const setOptIn = useOptInOutForOptInItemHook()
  const readBoosts = useReadBoosts()

  return useWrite({
    changes: ['boostOptIn', boostId],
    guard: optIn ? guard : undefined,
    run: () => setOptIn('boost', boostId, { optIn }),
    lookUp: { find: async () => (await readBoosts()).some(boost => boost.id === boostId && !!boost.optIn === optIn) },
    toastId: 'BoostOptInToast',
    refusal: {
      group: 'profile.promotions.boosts.optInErrors',
      general: 'profile.promotions.boosts.optInErrorMessage',
      values: { boostFeatureName, boostsFeatureName },
    },
    refresh: refreshPromotions,
  })
}
