import type { WithdrawalInfoV2, WithdrawalMethodInfo } from '@/store/operations/withdrawals'

/** Nothing of it is known once the operator no longer offers the method. */
export type WithdrawalMethod = Partial<WithdrawalMethodInfo>

export const findMethod = ({ withdrawalMethods = [] }: WithdrawalInfoV2, id: string): WithdrawalMethod =>
  withdrawalMethods.find(({ paymentMethodId = '' }) => paymentMethodId === id) ?? {}
