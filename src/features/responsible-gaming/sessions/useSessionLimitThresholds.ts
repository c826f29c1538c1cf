import { useEffect, useState } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { usePrompt } from '@/core/prompts/usePrompt'
import { useFrontSince } from '@/core/session/presence/useAppState'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetActiveLoginSessionLimits } from '@/store/api/login-session-limits'
import { getSecondsToNextThreshold, getSessionLimitWarning } from './sessionLimitWarnings'

const LONGEST_TIMEOUT = 2 ** 31 - 1

/** Warns a player who has used half, and then all, of a login-session limit. */
export function useSessionLimitThresholds(enabled: boolean) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isActive = enabled && isLoggedIn
  const { data, dataUpdatedAt } = useGetActiveLoginSessionLimits({
    query: { enabled: isActive, notifyOnChangeProps: ['data', 'dataUpdatedAt'] },
  })
  // After a night in a pocket the limits have begun anew: nothing counts before they are read.
  const frontSince = useFrontSince()
  const limits = isActive && dataUpdatedAt >= frontSince ? data : undefined
  const [reads, setReads] = useState<{ last?: typeof data; before?: typeof data }>({})
  if (limits && limits !== reads.last) setReads({ last: limits, before: reads.last })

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

  const limit = getSessionLimitWarning(limits, reads.before ?? limits, secondsSinceRead)
  const warn = () => limit && navigationRef.navigate('LimitExceededFormSheet', { limit }, { pop: true })
  usePrompt('sessionLimit', limit, warn)
}
