import { useAuthStore } from '@/core/session/useAuthStore'
import type { ELoyaltyRank } from '@/store/enums'
import { hasRequiredRank } from './loyaltyRanks'
import { useLoyaltyStatus } from './useLoyaltyStatus'

/** Whether the player's loyalty rank reaches another one; everybody has the lowest. */
export function useUserHasRequiredRank(requiredRank: ELoyaltyRank) {
  const enabled = useAuthStore(state => state.auth.isLoggedIn)
  const { data } = useLoyaltyStatus({ enabled })
  return hasRequiredRank(data?.rankName ?? 'Standard', requiredRank)
}
