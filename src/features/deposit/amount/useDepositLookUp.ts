import type { LookUp } from '@/core/writing/findOutcome'
import type { StartMoneyDepositRequest, StartMoneyDepositResult } from '@/store/operations/deposits'
import { findBooked, listPayments, notePayment, type Payment } from '../status/payments'
import { useReadDeposits } from '../status/useReadDeposits'

export type Deposit = Pick<Payment, 'startedAt'> & { playerId: string; request: StartMoneyDepositRequest }

/** Finds a deposit whose answer got lost: if it was charged at once, the history knows it. */
export function useDepositLookUp(): LookUp<Deposit, StartMoneyDepositResult, number[]> {
  const readDeposits = useReadDeposits()

  return {
    payments: {
      add: ({ input: { startedAt, playerId, request }, before: known }) =>
        notePayment({ startedAt, amount: request.amount, known, state: 'sent' }, playerId),
      // What has an answer is noted by the deposit itself, also when its login has ended.
      remove() {},
      find: deposit =>
        listPayments().flatMap(({ state, startedAt, amount, known }) => {
          const earlier = { ...deposit, startedAt, request: { ...deposit.request, amount } }
          return state === 'sent' ? [{ input: earlier, before: known }] : []
        }),
    },
    before: async () => (await readDeposits()).map(({ id }) => id),
    async find({ startedAt }) {
      const booked = findBooked(listPayments(), await readDeposits()).find(other => other.startedAt === startedAt)
      if (booked) notePayment({ ...booked, state: 'charged' })
      return !!booked && {}
    },
  }
}
