import { useEffect } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from '@/core/prompts/usePrompt'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'

const HOUR = 3_600_000
const LONGEST_INTERVAL = 2 ** 31 - 1

function showRecap() {
  // A player who is leaving sees the same figures there; another sheet on top would hold up the logout.
  if (navigationRef.getCurrentRoute()?.name === 'GamingSessionLogoutFormSheet') return
  askForTurn('sessionRecap', () => navigationRef.navigate('GamingSessionSummariesForLoginSessionFormSheet'))
}

/** Shows a player at regular intervals what was bet and won since the login. */
export function useGamingSessionSummariesForLoginSession(enabled: boolean) {
  const isActive = useAuthStore(state => state.auth.isLoggedIn) && enabled
  const { loginSessionOverviewInterval = HOUR } = useConfigurationSettings()?.regulatorSettings ?? {}
  const intervalMs = loginSessionOverviewInterval > 0 ? Math.min(loginSessionOverviewInterval, LONGEST_INTERVAL) : HOUR

  useEffect(() => {
    if (!isActive) return
    const timer = setInterval(showRecap, intervalMs)
    return () => clearInterval(timer)
  }, [isActive, intervalMs])
}
