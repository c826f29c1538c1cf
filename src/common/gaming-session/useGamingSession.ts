import { useAuthStore } from '@/core/session/useAuthStore'
import { useLicence } from '@/core/settings/useLicence'
import { useGetActiveGamingSession } from '@/store/api/gaming-sessions'

/** The gaming session that runs and the one before, where the licence demands sessions. */
export function useGamingSession() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { needsGamingSession } = useLicence()
  // Without a connection it fails at once: whoever asks whether a game may run needs an answer.
  return useGetActiveGamingSession({ query: { enabled: isLoggedIn && needsGamingSession, networkMode: 'always' } })
}
