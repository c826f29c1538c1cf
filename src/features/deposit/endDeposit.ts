import { removeRoutes } from '@/core/links/navigationRef'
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
