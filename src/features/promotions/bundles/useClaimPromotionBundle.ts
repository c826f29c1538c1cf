import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { navigationRef } from '@/core/links/navigationRef'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useClaimActionBundleHook } from '@/store/api/action-bundles'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { leaveBundle } from './leaveBundle'
import { useFindBundleEnd } from './useFindBundleEnd'
import { useRewardNames } from './useRewardNames'

type PromotionBundleClaim = { promotionBundleId: number; items: ActionBundleAction[]; onFailure: () => unknown }

/** Takes the chosen rewards and shows where they are. */
export function useClaimPromotionBundle({ promotionBundleId, items, onFailure }: PromotionBundleClaim) {
  const { t } = useTranslation()
  const { names } = useRewardNames(items)
  const claim = useClaimActionBundleHook()

  return useWrite({
    changes: ['promotionBundle', promotionBundleId],
    guard: usePromotionFrozenGuard(),
    run: () => claim(promotionBundleId, { ids: items.map(({ actionId }) => actionId) }),
    findDone: useFindBundleEnd(promotionBundleId),
    toastId: 'ClaimPromotionBundleToast',
    // Some rewards are money.
    refresh: client => Promise.all([refreshPromotions(client), refreshMoney(client)]),
    success: t('profile.promotions.promotionBundles.promoItem.claimSuccessMessage', {
      count: items.length,
      name: names,
    }),
    refusal: {
      group: 'profile.promotions.promotionBundles.promoItem.errors',
      general: 'profile.promotions.promotionBundles.promoItem.claimErrorMessage',
    },
    onSuccess: () =>
      leaveBundle(promotionBundleId, () => navigationRef.navigate('PromoBundleSuccessFormSheet', { items })),
    onFailure,
  })
}
