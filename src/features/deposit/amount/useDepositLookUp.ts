import type { Past } from '@/common/payments/useTransactions'
import type { LookUp } from '@/core/writing/findOutcome'
import type { StartMoneyDepositRequest, StartMoneyDepositResult } from '@/store/operations/deposits'
import { listPayments, notePayment, type Payment } from '../status/payments'
import { useBookedPayments } from '../status/useBookedPayments'

export type Deposit = Pick<Payment, 'startedAt'> & {
  playerId: string
  request: StartMoneyDepositRequest
  /** It was sent before this press, and only now is it known to be made. */
  isEarlier?: true
}

/** What a request pays, and for which bonus. */
export const getPaid = ({ amount, depositBonusId }: StartMoneyDepositRequest) => ({ amount, depositBonusId })

/** Finds a deposit whose answer got lost: if it was charged at once, the history knows it. */
export function useDepositLookUp(): LookUp<Deposit, StartMoneyDepositResult, Past> {
  const { findBookedPayments, readPast } = useBookedPayments()

  return {
    payments: {
      add: ({ input: { startedAt, playerId, request }, before: past }) =>
        notePayment({ ...getPaid(request), startedAt, past, state: 'sent' }, playerId),
      // What has an answer is noted by the deposit itself, also when its login has ended.
      remove() {},
      find: deposit =>
        listPayments().flatMap(({ state, startedAt, amount, past }) => {
          const request = { ...deposit.request, amount }
          return state === 'sent' ? [{ input: { ...deposit, startedAt, request, isEarlier: true }, before: past }] : []
        }),
    },
    before: readPast,
    async find({ startedAt, playerId }) {
      const booked = await findBookedPayments(playerId)
      // During the search the player may have been told of it.
      const told = listPayments(playerId).filter(({ state }) => state === 'told')
      return [...booked, ...told].some(payment => payment.startedAt === startedAt) && {}
    },
  }
}
