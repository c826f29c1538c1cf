import { useConfigurationQuery } from '@/core/contentful/client/reads'
import { navigationRef } from '@/core/links/navigationRef'
import { client } from '@/core/queryClient'
import {
  ANONYMOUS_MODAL_ROUTE_NAMES,
  AUTHENTICATED_MODAL_ROUTE_NAMES,
  BLOCKING_ROUTE_NAMES,
  DEPOSIT_FORM_SHEET_ROUTE_NAMES,
  DEPOSIT_ROUTE_NAMES,
  hasRouteOf,
  HELP_ROUTE_NAMES,
  isPaymentPage,
  UNAUTHENTICATED_MODAL_ROUTE_NAMES,
  VERIFICATION_ROUTE_NAMES,
  WEB_VIEWS_ROUTE_NAMES,
  WITHDRAWAL_ROUTE_NAMES,
} from '@/core/screens/routeNames'
import { useAuthStore } from '@/login/useAuthStore'
import type { Obstacle } from './promptTurns'

const tasks = [
  ...DEPOSIT_ROUTE_NAMES,
  ...WITHDRAWAL_ROUTE_NAMES,
  ...DEPOSIT_FORM_SHEET_ROUTE_NAMES,
  ...VERIFICATION_ROUTE_NAMES,
  ...ANONYMOUS_MODAL_ROUTE_NAMES,
  ...AUTHENTICATED_MODAL_ROUTE_NAMES,
  ...UNAUTHENTICATED_MODAL_ROUTE_NAMES,
  // Where a player chooses his gifts, the welcome offer above all.
  'PromotionBundleOverview',
]

/** The operator's page on responsible gaming. */
const isPageOfHelp = (urlIdentifier: unknown) =>
  useConfigurationQuery
    .findAnswers(client)
    .flatMap(({ configurationCollection }) => configurationCollection?.items ?? [])
    .some(site => urlIdentifier && site?.responsibleGaming?.urlIdentifier === urlIdentifier)

/** What is open now and must not be covered by just anything. */
export function getObstacles(): Obstacle[] {
  const { routes = [] } = (navigationRef.isReady() && navigationRef.getRootState()) || {}
  const shown = navigationRef.current?.getCurrentRoute()
  const isOpen = {
    play: hasRouteOf(routes, WEB_VIEWS_ROUTE_NAMES),
    // Nor is a screen covered on which the player reads how a payment has ended.
    payment: routes.some(isPaymentPage) || routes.at(-1)?.name === 'DepositStatus',
    task:
      hasRouteOf(routes, tasks) ||
      routes.some(({ name }) => name.endsWith('FormSheet')) ||
      // Help may also be a tab.
      hasRouteOf(shown ? [...routes, shown] : routes, HELP_ROUTE_NAMES) ||
      isPageOfHelp(shown?.params && 'urlIdentifier' in shown.params && shown.params.urlIdentifier),
    block: hasRouteOf(routes, BLOCKING_ROUTE_NAMES),
    // News is for players only. What a visitor reads there is why the login has ended.
    betslip: shown?.name === 'Altenar' && useAuthStore.getState().auth.isLoggedIn,
  }
  return (['play', 'payment', 'task', 'block', 'betslip'] as const).filter(obstacle => isOpen[obstacle])
}
