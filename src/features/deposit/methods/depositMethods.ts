import type { EPaymentMethod, EPaymentProvider } from '@/base/enums'
import type { DepositPaymentMethod } from '@/store/operations/deposits'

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
  isManualDepositMethod: false,
}

export const isSpainBankTransfer = (id?: string) => id === BANK_TRANSFER_ES

/** What a player can choose from. The transfer by hand comes last, unless the back end has one of its own. */
export const listDepositMethods = (methods: DepositPaymentMethod[], hasManualTransfer: boolean) =>
  hasManualTransfer && !methods.some(({ isManualDepositMethod }) => isManualDepositMethod)
    ? [...methods, SPAIN_BANK_TRANSFER_ITEM]
    : methods

/** Whether the player gets instructions for a transfer instead of a form. */
export const isStaticBankTransfer = (id?: string, method?: DepositPaymentMethod) =>
  isSpainBankTransfer(id) || !!method?.isManualDepositMethod

/** The one method that can pay from a saved account. */
export const isOneClickMethod = (method?: EPaymentMethod) => method === 'BCMC-WIP'

/** For a player who has not chosen one. If all are refused, the first one says why. */
export function findUsualMethod(methods: DepositPaymentMethod[]) {
  const open = methods.filter(({ allowed }) => allowed)
  return open.find(({ method }) => isOneClickMethod(method)) ?? open[0] ?? methods[0]
}
