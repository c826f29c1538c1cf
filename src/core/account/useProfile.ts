import { useAuthStore } from '@/login/useAuthStore'
import { useGetUserProfile } from '@/store/api/account'
import type { ReadOptions } from '@/store/family'
import type { UserProfile } from '@/store/operations/account'

/** Who the player is: name, address, contact. */
export function useProfile({ enabled = true, ...options }: ReadOptions<UserProfile>['query'] = {}) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  return useGetUserProfile({ query: { staleTime: 1_000_000, enabled: isLoggedIn && enabled, ...options } })
}
