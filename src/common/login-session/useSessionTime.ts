import { toDuration } from '@/base/format/formatDuration'
import { useNow } from '@/base/time/useNow'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useLicence } from '@/core/settings/useLicence'
import { useAuthStore } from '@/login/useAuthStore'
import type { UnixSeconds } from '@/store/records/common'
import { useIdleStore } from './useIdleStore'

const toDate = (seconds?: UnixSeconds) => (seconds ? new Date(seconds * 1000) : undefined)

/** The time now, and how long the player has been logged in where the licence wants that shown. */
export function useSessionTime() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isIdle = useIdleStore(state => state.idle.isIdle)
  const { hasSessionTimer } = useLicence()
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn })
  const now = useNow(isIdle ? undefined : 1000)

  const startCurrentSession = isLoggedIn ? toDate(startup?.startCurrentSession) : undefined
  return {
    currentTime: new Date(now),
    duration: hasSessionTimer && startCurrentSession ? toDuration(now - startCurrentSession.getTime()) : undefined,
    lastLogoutTime: isLoggedIn ? toDate(startup?.lastLogoutTime) : undefined,
    startCurrentSession,
  }
}
