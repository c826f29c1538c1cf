import { isBarredFromPlay } from '@/core/account/isBarredFromPlay'
import { FRESH_PERMISSION, useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/login/useAuthStore'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import type { DepositMoneyOverview } from '@/store/operations/deposits'

/** What may be put before a player who hasn't asked for it. `overview` is read only where a deposit is about to be offered. */
export function getAllowedOffers(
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

/**
 * The same for the player who is here, as long as there is something to offer; nothing until it is known what he may do, as
 * a break may just have begun or ended.
 */
export function useAllowedOffers(hasOffer: boolean) {
  const enabled = useAuthStore(state => state.auth.isLoggedIn) && hasOffer
  const { data, isStale, isError } = useAuthenticatedStartupRead({ enabled, ...FRESH_PERMISSION })
  return enabled && data && !isStale && !isError ? getAllowedOffers(data) : undefined
}
