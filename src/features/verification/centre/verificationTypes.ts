import type { EVerificationType } from '@/base/enums'
import type { AppParamList } from '@/core/screens/AppStack'
import { IconSource } from '@/design-system/icons'
import type { VerificationStatusItem } from '@/store/operations/verifications'

type Opened = Extract<
  keyof AppParamList,
  | 'IdentityVerification'
  | 'AddressVerification'
  | 'BankAccountSelection'
  | 'WalletSelection'
  | 'FinancialVerification'
  | 'PaymentCredentials'
>

/** The types that a player sees, in the order of the overview, with the screens they open. */
const verificationTypes = [
  { type: 'Identity', icon: IconSource.User, route: 'IdentityVerification' },
  { type: 'Address', icon: IconSource.MapPin, route: 'AddressVerification' },
  { type: 'BankAccount', icon: IconSource.Bank, route: 'BankAccountSelection' },
  { type: 'Wallet', icon: IconSource.Wallet, route: 'WalletSelection' },
  { type: 'Financial', icon: IconSource.Scroll, route: 'FinancialVerification' },
  { type: 'PaymentCredential', icon: IconSource.Wallet, route: 'PaymentCredentials' },
] as const satisfies { type: EVerificationType; icon: IconSource; route: Opened }[]

/** The verifications asked of a player, each type once, however the back end sorts them. */
export const listVerifications = (statuses: readonly VerificationStatusItem[]) =>
  verificationTypes.flatMap(entry => {
    const found = statuses.find(({ type }) => type === entry.type)
    return found ? [{ ...entry, status: found.status }] : []
  })
