import { useEffect, useEffectEvent } from 'react'
import { useNow } from '@/core/base/time/useNow'
import { getGetActiveGamingSessionStateQueryKey, useGetActiveGamingSessionState } from '@/store/api/gaming-sessions'
import { getSessionId } from './gamingSession'
import { useGamingSession } from './useGamingSession'

const TICK_MS = 1000
/** If a session has no figures it may have ended. The app then asks this often whether it still runs. */
const DOUBT_SECONDS = 5

/** Follows the running gaming session second by second. */
export function useFollowGamingSession() {
  const { data, refetch } = useGamingSession()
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
  const isInDoubt = !!active && (state.isError || state.data === '')
  const doubt = isInDoubt ? Math.floor(now / 1000 / DOUBT_SECONDS) : undefined

  const ask = useEffectEvent(() => refetch({ cancelRefetch: false }))
  useEffect(() => {
    if (doubt) void ask()
  }, [doubt])

  return { active, state: state.data || undefined, readAtMs: state.dataUpdatedAt, now }
}
