import type { DepositCredential, DepositPaymentMethod, LastDepositInfo } from '@/store/operations/deposits'
import { needsOnlyAmount } from '../amount/depositRules'

const FIRST_AMOUNT = 10

/** The last deposit as it can be paid now: its account may have been removed since, and then another one pays. */
export function withSavedAccount(last: LastDepositInfo, accounts: readonly DepositCredential[]): LastDepositInfo {
  const iban = last.requiredFields?.iban
  if (!iban || accounts.some(account => account.iban === iban)) return last
  return { ...last, requiredFields: { ...last.requiredFields, iban: accounts[0]?.iban } }
}

/** The last deposit if its method still exists, else a small one by the first method that needs only an amount. */
export function getQuickDeposit(last: LastDepositInfo | '' | undefined, methods: DepositPaymentMethod[] | undefined) {
  if (last && (!methods || methods.some(({ id }) => id === last.id))) return last
  const first = methods?.find(method => !method.isManualDepositMethod && needsOnlyAmount(method))
  if (!first) return undefined
  return {
    ...first,
    amount: FIRST_AMOUNT,
    paymentMethod: first.method,
    paymentMethodId: first.id,
    requiredFields: undefined,
  }
}
