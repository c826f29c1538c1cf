import type { ReactNode } from 'react'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/core/session/useAuthStore'
import { JackpotSectionLockedCard } from './JackpotSectionLockedCard'

/** Jackpots are for players who may receive promotions and, where the law wants it, have said yes to jackpots. */
export function JackpotGate({ children }: { children: ReactNode }) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn })
  const { jackpotOptIn, isKnown } = useOptInPreferences()

  if (!isKnown || (isLoggedIn && startup?.allowedToReceivePromotions?.isAllowed === false)) return null
  if (jackpotOptIn && !jackpotOptIn.accepted) return <JackpotSectionLockedCard permissionPreference={jackpotOptIn} />
  return children
}
