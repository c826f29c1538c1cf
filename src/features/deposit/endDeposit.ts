import { navigationRef, removeRoutes } from '@/core/links/navigationRef'
import { DEPOSIT_FORM_SHEET_ROUTE_NAMES, ONBOARDING_ROUTES } from '@/core/screens/routeNames'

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

/** Ends the first steps of a new player, or a deposit. What lies beneath them stays as it was. */
export const endDeposit = () => removeRoutes(name => cleared.includes(name))

/** Leads back to the form of a deposit that has failed. If none is open, the player chooses a method anew. */
export function repeatDeposit() {
  removeRoutes(name => name === 'DepositFormRedirect' || name === 'DepositStatus')
  const top = navigationRef.getRootState()?.routes.at(-1)?.name ?? ''
  if (!cleared.includes(top)) navigationRef.navigate('DepositMethodSelection')
}
