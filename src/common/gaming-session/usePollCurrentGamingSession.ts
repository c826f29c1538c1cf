import { useEffect, useEffectEvent } from 'react'
import { useNow } from '@/base/time/useNow'
import { getGetActiveGamingSessionStateQueryKey, useGetActiveGamingSessionState } from '@/store/api/gaming-sessions'
import { getSessionFigures, getSessionId } from './gamingSession'
import { useGamingSession } from './useGamingSession'

const TICK_MS = 1000
/** While it is in doubt whether a session still runs, the app asks this often. */
const DOUBT_SECONDS = 5

/** How the running gaming session stands, second by second; its figures are 0 without one. */
export function usePollCurrentGamingSession() {
  const { data, dataUpdatedAt, refetch } = useGamingSession()
  const active = data?.dgojGamingSessionOverview?.active
  const now = useNow(active ? TICK_MS : undefined)

  const state = useGetActiveGamingSessionState({
    query: {
      // Each session has figures of its own: those of the last one would warn of losses in the next.
      queryKey: [...getGetActiveGamingSessionStateQueryKey(), active && getSessionId(active)],
      enabled: !!active,
      refetchInterval: TICK_MS,
    },
  })
  // A session without figures may have ended. After a gap in them another one may run, of which they don't tell.
  const isInDoubt = !!active && (state.data === '' || state.isError || state.errorUpdatedAt > dataUpdatedAt)
  const doubt = isInDoubt ? Math.floor(now / 1000 / DOUBT_SECONDS) : undefined

  const ask = useEffectEvent(() => refetch({ cancelRefetch: false }))
  useEffect(() => {
    if (doubt) void ask()
  }, [doubt])

  return { ...getSessionFigures(active, state.data || undefined, now), now, readAtMs: state.dataUpdatedAt }
}
