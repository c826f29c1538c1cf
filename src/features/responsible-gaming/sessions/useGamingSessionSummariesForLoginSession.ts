import { useEffect } from 'react'
import { deviceStore, readStored } from '@/base/storage/AppStorage'
import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from '@/core/prompts/usePrompt'
import { useAppState } from '@/core/session/presence/useAppState'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { onLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'

const HOUR = 3_600_000
const LONGEST_INTERVAL = 2 ** 31 - 1

function showRecap() {
  // A player who is leaving sees the same figures there; another sheet on top would hold up the logout.
  if (navigationRef.getCurrentRoute()?.name === 'GamingSessionLogoutFormSheet') return
  askForTurn('sessionRecap', () => navigationRef.navigate('GamingSessionSummariesForLoginSessionFormSheet'))
}

/** Under this key the device keeps when the last recap came, or the login began: Android may end the app before the next. */
const LAST_RECAP = 'last-session-recap'
onLoginEnd(() => deviceStore.remove(LAST_RECAP))

/** Shows a player at regular intervals what was bet and won since the login. */
export function useGamingSessionSummariesForLoginSession(enabled: boolean) {
  // Timers stand still while the phone sleeps, so the time is looked at again when the player comes back.
  const isHidden = useAppState() === 'background'
  const isActive = useAuthStore(state => state.auth.isLoggedIn) && enabled && !isHidden
  const { loginSessionOverviewInterval = HOUR } = useConfigurationSettings()?.regulatorSettings ?? {}
  const intervalMs = loginSessionOverviewInterval > 0 ? Math.min(loginSessionOverviewInterval, LONGEST_INTERVAL) : HOUR

  useEffect(() => {
    if (!isActive) return
    let timer: ReturnType<typeof setTimeout>
    function schedule(lastAt: number) {
      deviceStore.set(LAST_RECAP, String(lastAt))
      timer = setTimeout(
        () => {
          showRecap()
          schedule(Date.now())
        },
        lastAt + intervalMs - Date.now(),
      )
    }
    // The phone's clock may have been set back since.
    schedule(Math.min(readStored<number>(LAST_RECAP) ?? Infinity, Date.now()))
    return () => clearTimeout(timer)
  }, [isActive, intervalMs])
}
