import { useAuthStore } from '@/login/useAuthStore'
import { useGetUserLimitOverview } from '@/store/api/account'

/**
 * The player's limits and how much of each is used. Every screen reads them anew, also when the player comes back to
 * the app: they change with each bet, and with time.
 */
export function useLimits() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  return useGetUserLimitOverview({ query: { gcTime: 0, enabled: isLoggedIn } })
}
