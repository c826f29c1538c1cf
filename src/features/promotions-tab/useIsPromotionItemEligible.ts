import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetLoyaltyStatus } from '@/store/api/loyalty'
import { isPromotionItemEligible } from './promotionEligibility'

/** Tells which promotions are for this player; the rank has to be there first. */
export function useIsPromotionItemEligible() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const status = useGetLoyaltyStatus({ query: { enabled: isLoggedIn, staleTime: 1_000_000 } })
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn })
  const viewer = { isLoggedIn, rankName: status.data?.rankName, hasDeposited: startup?.hasDeposited }

  return {
    isPromotionItemEligible: (item: PromotionItemFragment) => isPromotionItemEligible(item, viewer),
    isLoyaltyStatusLoading: isLoggedIn && status.isLoading,
  }
}
