import { navigationRef, removeRoutes } from '@/core/links/navigationRef'
import {
  DEPOSIT_FORM_SHEET_ROUTE_NAMES,
  hasRouteOf,
  ONBOARDING_ROUTES,
  WEB_VIEWS_ROUTE_NAMES,
} from '@/core/screens/routeNames'

/** Everything that a deposit leads through, in whichever frame it began. */
const cleared: readonly string[] = [
  ...ONBOARDING_ROUTES,
  ...DEPOSIT_FORM_SHEET_ROUTE_NAMES,
  'GameMenuOverviewFormSheet',
  'DepositAmountSelection',
  'DepositMethodSelection',
  'DepositFormRedirect',
  'DepositStatus',
]

export const isDepositStep = (name = '') => cleared.includes(name)

/** Whether a game has been opened above all steps of a deposit, or stayed when they were closed. */
export function isLeftForGame() {
  const routes = navigationRef.getRootState()?.routes ?? []
  const last = routes.findLast(route => isDepositStep(route.name) || hasRouteOf([route], WEB_VIEWS_ROUTE_NAMES))
  return !!last && !isDepositStep(last.name)
}

/**
 * Takes away the steps of one deposit, whose id is empty if it has none. If another is being paid beneath, its page and all
 * below stay.
 */
function removeSteps(steps: readonly string[], depositId?: string) {
  const routes = navigationRef.getRootState()?.routes ?? []
  const other = routes.findLastIndex(
    ({ name, params }) =>
      name === 'DepositFormRedirect' &&
      depositId !== undefined &&
      (params as { depositId?: string }).depositId !== depositId,
  )
  removeRoutes((name, index) => index > other && steps.includes(name))
}

/** Ends the first steps of a new player, or a deposit. What lies beneath them stays as it was. */
export const endDeposit = (depositId?: string) => removeSteps(cleared, depositId)

/** Leads back to the form of a deposit that has failed. */
export function repeatDeposit(depositId?: string) {
  removeSteps(['DepositFormRedirect', 'DepositStatus'], depositId)
  goOnWithDeposit()
}

/** Leaves the player at the deposit in front. If there is none, he chooses a method for one. */
export function goOnWithDeposit() {
  const top = navigationRef.getRootState()?.routes.at(-1)
  if (!isDepositStep(top?.name)) navigationRef.navigate('DepositMethodSelection')
}
