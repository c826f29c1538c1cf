import type { DepositPaymentMethod, LastDepositInfo } from '@/store/records/deposits'

const FIRST_AMOUNT = 10

/** The deposit to offer in one press: the last one while its method still exists, else a small one by the first method. */
export function getQuickDeposit(last: LastDepositInfo | '' | undefined, methods: DepositPaymentMethod[] | undefined) {
  if (last && (!methods || methods.some(({ id }) => id === last.id))) return last
  const [first] = methods ?? []
  if (!first) return undefined
  return {
    ...first,
    amount: FIRST_AMOUNT,
    paymentMethod: first.method,
    paymentMethodId: first.id,
    requiredFields: undefined,
  }
}
