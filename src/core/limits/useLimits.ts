import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetUserLimitOverview } from '@/store/api/account'

/** The player's limits and how much of each is used. Every screen reads them anew: they change with each bet. */
export function useLimits() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  return useGetUserLimitOverview({ query: { gcTime: 0, enabled: isLoggedIn } })
}
