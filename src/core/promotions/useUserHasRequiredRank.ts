import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetLoyaltyStatus } from '@/store/api/loyalty'
import type { ELoyaltyRank } from '@/store/enums'
import { hasRequiredRank } from './loyaltyRanks'

/** Whether the player's loyalty rank reaches another one; everybody has the lowest. */
export function useUserHasRequiredRank(requiredRank: ELoyaltyRank) {
  const enabled = useAuthStore(state => state.auth.isLoggedIn)
  const { data } = useGetLoyaltyStatus({ query: { enabled, staleTime: 1_000_000 } })
  return hasRequiredRank(data?.rankName ?? 'Standard', requiredRank)
}
