import { closeFormSheets } from '@/core/links/closeFormSheets'
import { navigationRef } from '@/core/links/navigationRef'

/** Leaves a deposit form for a screen. The form may stand in a sheet, which would stay in front of it. */
export function openScreen(
  name: 'DepositLimits' | 'IdentityVerification' | 'CurrentBankAccount' | 'PaymentCredentials',
) {
  setTimeout(() => navigationRef.navigate(name), closeFormSheets())
}
