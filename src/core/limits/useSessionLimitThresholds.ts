import { useEffect, useState } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { usePrompt } from '@/core/prompts/usePrompt'
import { useAuthStore } from '@/core/session/useAuthStore'
import { usePrevious } from '@/design-system/hooks/usePrevious'
import { useGetActiveLoginSessionLimits } from '@/store/api/login-session-limits'
import { getSecondsToNextThreshold, getSessionLimitWarning } from './sessionLimitWarnings'

const LONGEST_TIMEOUT = 2 ** 31 - 1

/** Warns a player who has used half, and then all, of a login-session limit. */
export function useSessionLimitThresholds(enabled: boolean) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isActive = enabled && isLoggedIn
  const { data, dataUpdatedAt } = useGetActiveLoginSessionLimits({
    query: { enabled: isActive, notifyOnChangeProps: ['data'] },
  })
  const limits = isActive ? data : undefined
  const previous = usePrevious(limits)

  // The time between two reads counts too, so the clock moves when the next threshold is reached.
  const [now, setNow] = useState(Date.now)
  const secondsSinceRead = Math.max(Math.trunc((now - dataUpdatedAt) / 1000), 0)
  const nextAt = dataUpdatedAt + getSecondsToNextThreshold(limits, secondsSinceRead) * 1000
  useEffect(() => {
    const wait = nextAt - Date.now()
    if (wait > LONGEST_TIMEOUT) return
    const timer = setTimeout(() => setNow(Date.now()), wait)
    return () => clearTimeout(timer)
  }, [nextAt, now])

  const limit = getSessionLimitWarning(limits, previous, secondsSinceRead)
  const warn = () => limit && navigationRef.navigate('LimitExceededFormSheet', { limit }, { pop: true })
  usePrompt('sessionLimit', limit, warn)
}
