import { isBarredFromPlay } from '@/core/account/isBarredFromPlay'
import { FRESH_PERMISSION, useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/core/session/useAuthStore'
import type { AuthenticatedStartup } from '@/store/operations/authentication'

/** What may be put before a player who hasn't asked for it. */
export function getOffers({
  allowedGames,
  allowedToReceivePromotions: promotions,
  isAllowedToReceiveMarketingCommunications: isMarketingAllowed,
}: AuthenticatedStartup) {
  const mayPlay = !isBarredFromPlay(allowedGames)
  return {
    deposits: mayPlay,
    promotions: mayPlay && promotions?.isAllowed !== false && !promotions?.isFrozen,
    messages: mayPlay && isMarketingAllowed !== false,
  }
}

/**
 * The same for the player who is here, as long as there is something to offer; nothing until it is known what he may do, as
 * a break may just have begun.
 */
export function useOffers(hasOffer: boolean) {
  const enabled = useAuthStore(state => state.auth.isLoggedIn) && hasOffer
  const { data, isFetching, isError } = useAuthenticatedStartupRead({ enabled, ...FRESH_PERMISSION })
  return enabled && data && !isFetching && !isError ? getOffers(data) : undefined
}
