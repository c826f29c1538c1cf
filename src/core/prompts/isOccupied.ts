import { navigationRef } from '@/core/links/navigationRef'
import {
  ANONYMOUS_MODAL_ROUTE_NAMES,
  AUTHENTICATED_MODAL_ROUTE_NAMES,
  DEPOSIT_FORM_SHEET_ROUTE_NAMES,
  DEPOSIT_ROUTE_NAMES,
  hasRouteOf,
  UNAUTHENTICATED_MODAL_ROUTE_NAMES,
  WEB_VIEWS_ROUTE_NAMES,
  WITHDRAWAL_ROUTE_NAMES,
} from '@/core/screens/routeNames'

const games = WEB_VIEWS_ROUTE_NAMES
const payments = [...DEPOSIT_ROUTE_NAMES, ...WITHDRAWAL_ROUTE_NAMES, ...DEPOSIT_FORM_SHEET_ROUTE_NAMES]
const messages = [
  ...ANONYMOUS_MODAL_ROUTE_NAMES,
  ...AUTHENTICATED_MODAL_ROUTE_NAMES,
  ...UNAUTHENTICATED_MODAL_ROUTE_NAMES,
]

/** Whether the player is playing, paying or reading what has opened last. */
export function isOccupied() {
  const routes = navigationRef.isReady() ? navigationRef.getRootState()?.routes : undefined
  if (!routes) return true
  return (
    hasRouteOf(routes, [...games, ...payments, ...messages]) || routes.some(({ name }) => name.endsWith('FormSheet'))
  )
}
