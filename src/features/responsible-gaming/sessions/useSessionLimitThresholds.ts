import { useEffect, useEffectEvent, useState } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { usePrompt } from '@/core/prompts/usePrompt'
import { useFrontSince } from '@/core/session/presence/useAppState'
import { useIdentityStore } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetActiveLoginSessionLimits } from '@/store/api/login-session-limits'
import {
  followWarnings,
  getPlayedSeconds,
  getSecondsToNextThreshold,
  getSessionLimitWarning,
} from './sessionLimitWarnings'
import { useSessionLimitStore } from './useSessionLimitStore'

const LONGEST_TIMEOUT = 2 ** 31 - 1

/** Warns a player who has used half, and then all, of a login-session limit: once each time, however often the app is left. */
export function useSessionLimitThresholds(enabled: boolean) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isActive = enabled && isLoggedIn
  const { data, dataUpdatedAt } = useGetActiveLoginSessionLimits({
    query: { enabled: isActive, notifyOnChangeProps: ['data', 'dataUpdatedAt'] },
  })
  // A new period may have begun while the app was in the background, so the limits must be read again first.
  const frontSince = useFrontSince()
  const limits = isActive && dataUpdatedAt >= frontSince ? data : undefined
  const playerId = useIdentityStore(state => state.user?.sub ?? '')
  const warnedUpTo = useSessionLimitStore(state => state.warnedUpTo[playerId])
  const setWarnedUpTo = useSessionLimitStore(state => state.setWarnedUpTo)
  const follow = useEffectEvent(() => setWarnedUpTo(playerId, followWarnings(limits, warnedUpTo)))
  useEffect(() => {
    if (limits) follow()
  }, [limits, playerId])

  // The time between two reads counts too, so it is taken when the next threshold is reached. With each read it begins
  // anew: the phone's clock may have been set back.
  const [elapsed, setElapsed] = useState({ readAt: 0, seconds: 0 })
  const secondsSinceRead = elapsed.readAt === dataUpdatedAt ? elapsed.seconds : 0
  const nextAt = dataUpdatedAt + getSecondsToNextThreshold(limits, secondsSinceRead) * 1000
  useEffect(() => {
    const wait = nextAt - Date.now()
    if (wait > LONGEST_TIMEOUT) return
    const timer = setTimeout(() => {
      const seconds = Math.max(Math.trunc((Date.now() - dataUpdatedAt) / 1000), 0)
      setElapsed({ readAt: dataUpdatedAt, seconds })
    }, wait)
    return () => clearTimeout(timer)
  }, [nextAt, dataUpdatedAt, elapsed])

  const limit = getSessionLimitWarning(limits, warnedUpTo, secondsSinceRead)
  function warn() {
    if (!limit) return
    setWarnedUpTo(playerId, getPlayedSeconds(limits, secondsSinceRead))
    navigationRef.navigate('LimitExceededFormSheet', { limit }, { pop: true })
  }
  usePrompt('sessionLimit', limit, warn)
}
