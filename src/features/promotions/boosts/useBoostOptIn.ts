import { usePromotionAction } from '@/common/promotions/usePromotionAction'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { useOptInOutForOptInItemHook } from '@/store/api/opt-in-items'

/** Takes part in a boost or stops doing so. The boost goes by its own id here; its buttons show the outcome. */
export function useBoostOptIn(optIn: boolean) {
  const [boostFeatureName = '', boostsFeatureName = ''] = usePromotionNames(['BoostName', 'BoostsName'])
  const setOptIn = useOptInOutForOptInItemHook()

  return usePromotionAction({
    isFreezable: optIn,
    run: (id: number) => setOptIn('boost', id, { optIn }),
    toastId: 'BoostOptInToast',
    refusal: {
      group: 'profile.promotions.boosts.optInErrors',
      general: 'profile.promotions.boosts.optInErrorMessage',
      values: { boostFeatureName, boostsFeatureName },
    },
  })
}
