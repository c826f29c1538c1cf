import { useAuthStore } from '@/login/useAuthStore'
import { useGetUserBalance } from '@/store/api/account'
import type { ReadOptions } from '@/store/family'
import type { UserBalance } from '@/store/operations/account'

/** The player's money. It is read again by polling and by every write that moves money, never because it grew old. */
export function useBalance({ enabled = true, ...options }: ReadOptions<UserBalance>['query'] = {}) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  return useGetUserBalance(
    { useLocalLoyalty: true },
    { query: { staleTime: 10_000_000, gcTime: Infinity, enabled: isLoggedIn && enabled, ...options } },
  )
}
