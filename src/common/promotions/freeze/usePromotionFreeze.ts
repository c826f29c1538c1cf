import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/login/useAuthStore'

/** Whether the player's promotions are frozen: kept, but out of use for now. */
export function usePromotionFreeze() {
  const enabled = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartup({ enabled })
  const { isAllowed, isFrozen, reasonsFrozen } = (enabled && startup?.allowedToReceivePromotions) || {}
  return {
    isFrozen: !!isFrozen,
    reasonsFrozen: reasonsFrozen ?? [],
    canActOnPromotions: isAllowed !== false && !isFrozen,
  }
}
