import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetGameSessionSummariesForLoginSession } from '@/store/api/game-session-summaries'

/** What was bet and won in each game since the login, read anew whenever a sheet opens that shows it. */
export function useLoginSessionSummaries() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const sid = useAuthenticatedStartup({ enabled: isLoggedIn })?.sid
  return useGetGameSessionSummariesForLoginSession(sid, { query: { gcTime: 0 } })
}
