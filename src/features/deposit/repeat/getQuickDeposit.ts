import type { DepositPaymentMethod, LastDepositInfo } from '@/store/operations/deposits'
import { needsOnlyAmount } from '../amount/depositRules'

const FIRST_AMOUNT = 10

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
