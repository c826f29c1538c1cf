import { useSyncExternalStore } from 'react'
import { isBarredFromPlay } from '@/core/account/isBarredFromPlay'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { SESSION_TIME_TOAST_ID } from '@/core/base/constants'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/core/session/useAuthStore'
import type { ToastItem } from '@/design-system/toasts/useToasts'
import { getObstacles } from './getObstacles'

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange)

/** Low sheets of the law: a toast would hide what they say. */
const NOTICES = ['InactivityFormSheet', 'LimitExceededFormSheet', 'LimitOverviewFormSheet']

function findObstacle() {
  if (NOTICES.includes(navigationRef.current?.getCurrentRoute()?.name ?? '')) return 'notice'
  const obstacles = getObstacles()
  return (['payment', 'page', 'help'] as const).find(obstacle => obstacles.includes(obstacle))
}

/**
 * Tells of a toast whether it has to wait: one that stays until it is closed would hide a payment, a game or help. Only
 * the time that the player has spent is told over games and help too. Offers wait there however short they are, and while
 * he must leave play alone.
 */
export function useIsToastHeld() {
  const obstacle = useSyncExternalStore(subscribe, findObstacle)
  const isToldAnywhere = obstacle === 'page' || obstacle === 'help'
  // While an offer has waited a break may have begun.
  const enabled = useAuthStore(state => state.auth.isLoggedIn)
  const isBarred = isBarredFromPlay(useAuthenticatedStartup({ enabled })?.allowedGames)
  return ({ duration, id, isOffer }: ToastItem) =>
    isOffer ? isBarred || !!obstacle : !!obstacle && duration === 0 && !(isToldAnywhere && id === SESSION_TIME_TOAST_ID)
}
