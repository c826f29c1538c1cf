import type { ELoyaltyRank } from '@/base/enums'
import { useAuthStore } from '@/login/useAuthStore'
import { hasRequiredRank } from './loyaltyRanks'
import { useLoyaltyStatus } from './useLoyaltyStatus'

/** Whether the player's loyalty rank reaches another one; everybody has the lowest. */
export function useUserHasRequiredRank(requiredRank: ELoyaltyRank) {
  const enabled = useAuthStore(state => state.auth.isLoggedIn)
  const { data } = useLoyaltyStatus({ enabled })
  return hasRequiredRank(data?.rankName ?? 'Standard', requiredRank)
}
