import { CommonActions } from '@react-navigation/native'
import { closeFormSheets } from '@/core/links/closeFormSheets'
import { navigationRef } from '@/core/links/navigationRef'

type Place =
  | 'BalanceLimits'
  | 'BankAccountVerification'
  | 'CurrentBankAccount'
  | 'DepositLimits'
  | 'IdentityVerification'
  | 'LocationsOverview'
  | 'NetDepositLimit'
  | 'PaymentCredentials'
  | 'Transactions'
  | 'WithdrawalMethodSelection'

/** Leaves a deposit form for a screen. The form may stand in a sheet, which would stay in front of it. */
export function leaveDepositFor(name: Place, params?: object) {
  setTimeout(() => navigationRef.dispatch(CommonActions.navigate(name, params)), closeFormSheets())
}
