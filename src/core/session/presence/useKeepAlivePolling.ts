import { useAuthStore } from '@/login/useAuthStore'
import { useKeepAlive } from '@/store/api/authentication'
import { createKeepAliveRequest } from '@/store/sendKeepAlive'

const SHORTEST_INTERVAL = 10_000

/** Keeps the session alive at the back end while the player is logged in; an interval of 0 switches it off. */
export function useKeepAlivePolling(interval: number) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  useKeepAlive(createKeepAliveRequest(), {
    query: {
      enabled: isLoggedIn && interval !== 0,
      refetchInterval: Math.max(interval, SHORTEST_INTERVAL),
      staleTime: 0,
      gcTime: 0,
    },
  })
}
