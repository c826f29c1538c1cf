import type { ReactNode } from 'react'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { JackpotSectionLockedCard } from './JackpotSectionLockedCard'

/** Jackpots are for players who may receive promotions and, where the law wants it, have said yes to jackpots. */
export function JackpotGate({ children }: { children: ReactNode }) {
  const { jackpotOptIn, isNotAllowed, isKnown } = useOptInPreferences()

  if (!isKnown || isNotAllowed) return null
  if (jackpotOptIn && !jackpotOptIn.accepted) return <JackpotSectionLockedCard permissionPreference={jackpotOptIn} />
  return children
}
