import { useNow } from '@/base/time/useNow'
import { useGamingSession } from '@/common/gaming-session/useGamingSession'
import { getBlockEnd, isRecentSession } from './gamingSessionRules'

/** The gaming session that ended last, and what it means for the next one. */
export function useGetPreviousGamingSession() {
  const now = useNow(10_000)
  const previousGamingSession = useGamingSession().data?.dgojGamingSessionOverview?.previous ?? undefined
  const blockedUntilSeconds = getBlockEnd(previousGamingSession, now)
  return {
    previousGamingSession,
    showPreviousSessionWarning: isRecentSession(previousGamingSession, now),
    isRestrictedByPreviousSession: !!blockedUntilSeconds,
    blockedUntilSeconds,
  }
}
