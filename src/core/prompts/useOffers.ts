import { useEffect, useSyncExternalStore } from 'react'
import { findBreak, isBarredFromPlay } from '@/core/account/isBarredFromPlay'
import { FRESH_PERMISSION, useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { playerNotes } from '@/core/session/playerNotes'
import { useAuthStore } from '@/core/session/useAuthStore'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import type { DepositMoneyOverview } from '@/store/operations/deposits'

/** What may be put before a player who hasn't asked for it. `overview` is read only where a deposit is about to be offered. */
export function getOffers(
  {
    allowedGames,
    allowedToReceivePromotions: promotions,
    isAllowedToReceiveMarketingCommunications: isMarketingAllowed,
  }: AuthenticatedStartup,
  overview?: DepositMoneyOverview,
) {
  const mayPlay = !isBarredFromPlay(allowedGames)
  // Players at risk may not be addressed, least of all for money.
  const messages = mayPlay && isMarketingAllowed !== false
  return {
    deposits: messages && overview?.depositsAllowedByRegulator !== false,
    promotions: mayPlay && promotions?.isAllowed !== false && !promotions?.isFrozen,
    messages,
  }
}

/** What the player who is here may do; nothing until that is known, as a break may just have begun or ended. */
function useFreshStartup(hasOffer: boolean) {
  const enabled = useAuthStore(state => state.auth.isLoggedIn) && hasOffer
  const { data, isStale, isError } = useAuthenticatedStartupRead({ enabled, ...FRESH_PERMISSION })
  return enabled && !isStale && !isError ? data : undefined
}

/** What may be put before him now, as long as there is something to offer. */
export function useOffers(hasOffer: boolean) {
  const startup = useFreshStartup(hasOffer)
  return startup && getOffers(startup)
}

const VOID = 'void-offers'
const listen = (onChange: () => void) => playerNotes.listen(VOID, onChange)
const readVoid = () => playerNotes.read<string>(VOID, Infinity) ?? ''

/** Tells which of these offers a break has held back: they don't open at its end either, nor after a restart. */
export function useIsVoid(ids: readonly (string | number)[]) {
  const startup = useFreshStartup(ids.length > 0)
  const known = useSyncExternalStore(listen, readVoid).split(',')
  const held = startup && findBreak(startup.allowedGames) ? ids.filter(id => !known.includes(`${id}`)).join() : ''
  useEffect(() => {
    if (held) playerNotes.write(VOID, `${readVoid()},${held}`)
  }, [held])
  return (id?: string | number) => id !== undefined && known.includes(`${id}`)
}
