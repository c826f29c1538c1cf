import type { EPaymentMethod, EPaymentProvider } from '@/store/enums'
import type { DepositPaymentMethod } from '@/store/records/deposits'

/** For methods that suggest no amounts of their own. */
export const DEFAULT_DEPOSIT_AMOUNT_SUGGESTIONS = [10, 20, 50, 100, 200, 500, 1000]

/** Stands where the back end's methods have their id. */
export const BANK_TRANSFER_ES = 'bank-transfer-es'

/** Spanish players may transfer money by hand; the back end does not list that as a method. */
export const SPAIN_BANK_TRANSFER_ITEM: DepositPaymentMethod = {
  id: BANK_TRANSFER_ES,
  allowed: true,
  method: 'MethodBankTransferES' as string as EPaymentMethod,
  provider: 'ProviderBankTransferES' as string as EPaymentProvider,
  testUsersOnly: false,
  closedLoopMethod: false,
  targetDestination: null,
  isManualDepositMethod: false,
}

export const isSpainBankTransfer = (id?: string) => id === BANK_TRANSFER_ES

/** Whether the player gets instructions for a transfer instead of a form. */
export const isStaticBankTransfer = (id?: string, method?: DepositPaymentMethod) =>
  isSpainBankTransfer(id) || !!method?.isManualDepositMethod

/** The one method that can pay from a saved account. */
export const isOneClickMethod = (method?: EPaymentMethod) => method === 'BCMC-WIP'
