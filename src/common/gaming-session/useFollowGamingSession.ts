import { useEffect, useEffectEvent } from 'react'
import { useNow } from '@/core/base/time/useNow'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { useAuthStore } from '@/core/session/useAuthStore'
import { getRefusalText } from '@/i18n/getRefusalText'
import {
  getGetActiveGamingSessionStateQueryKey,
  useGetActiveGamingSessionState,
  useTerminateGamingSessionHook,
} from '@/store/api/gaming-sessions'
import { getReason } from '@/store/helpers/getReason'
import { endExpiredSession } from './endExpiredSession'
import { GAMING_SESSION_REFUSAL, getSessionId } from './gamingSession'
import { useGamingSession } from './useGamingSession'

const TICK_MS = 1000
/** If a session has no figures it may have ended. The app then asks this often whether it still runs. */
const DOUBT_SECONDS = 5

function showFailure(error: unknown) {
  const reason = getReason(error)
  // Somebody else was faster, or the login has ended meanwhile.
  if (reason === 'NoActiveGamingSession' || !useAuthStore.getState().auth.isLoggedIn) return
  const description = getRefusalText(reason, GAMING_SESSION_REFUSAL)
  showPlayerToast({ description, type: 'error', id: 'GamingSessionToast' })
}

/** Follows the running gaming session second by second, and ends it when its time is over. */
export function useFollowGamingSession() {
  const { data, refetch } = useGamingSession()
  const active = data?.dgojGamingSessionOverview?.active
  const now = useNow(active ? TICK_MS : undefined)
  const terminate = useTerminateGamingSessionHook()

  const state = useGetActiveGamingSessionState({
    query: {
      // Each session has figures of its own: those of the last one would warn of losses in the next.
      queryKey: [...getGetActiveGamingSessionStateQueryKey(), active && getSessionId(active)],
      enabled: !!active,
      refetchInterval: TICK_MS,
    },
  })
  const isInDoubt = !!active && (state.isError || state.data === '')
  const doubt = isInDoubt ? Math.floor(now / 1000 / DOUBT_SECONDS) : undefined

  const ask = useEffectEvent(() => refetch({ cancelRefetch: false }))
  useEffect(() => {
    if (doubt) void ask()
  }, [doubt])

  const end = useEffectEvent(() => {
    if (!active) return
    void endExpiredSession(active, {
      readActive: async () => (await refetch({ throwOnError: true })).data?.dgojGamingSessionOverview?.active,
      terminate,
      onFailure: showFailure,
    })
  })
  useEffect(() => end(), [now])

  return { active, state: state.data || undefined, readAtMs: state.dataUpdatedAt, now }
}
