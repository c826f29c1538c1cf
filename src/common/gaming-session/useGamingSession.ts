import { useLicence } from '@/core/settings/useLicence'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetActiveGamingSession, useGetActiveGamingSessionHook } from '@/store/api/gaming-sessions'
import { readSession } from './newSession'

/** The gaming session that runs and the one before, where the licence demands sessions. */
export function useGamingSession() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { needsGamingSession } = useLicence()
  const ask = useGetActiveGamingSessionHook()
  return useGetActiveGamingSession({
    query: {
      enabled: isLoggedIn && needsGamingSession,
      queryFn: ({ signal }) => readSession(() => ask({ signal })),
      // Without a connection it fails at once: whoever asks whether a game may run needs an answer.
      networkMode: 'always',
      // Meanwhile the player may have ended it on another device, and begun one there.
      refetchOnReconnect: 'always',
    },
  })
}
