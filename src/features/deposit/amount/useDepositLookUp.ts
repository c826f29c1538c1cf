import { endOfDay } from 'date-fns/endOfDay'
import { subDays } from 'date-fns/subDays'
import { getNow } from '@/core/base/time/clock'
import type { LookUp } from '@/core/writing/findOutcome'
import { useGetTransactionsHistoryHook } from '@/store/api/transactions'
import type { StartMoneyDepositRequest, StartMoneyDepositResult } from '@/store/operations/deposits'
import { sentDeposit } from '../status/pendingPayment'

/** Finds a deposit in the history by its amount, apart from those that were known before it was sent. */
export function useFindDeposit() {
  const readHistory = useGetTransactionsHistoryHook()

  async function readDeposits() {
    const now = getNow()
    const { data = [] } = await readHistory({
      startdate: Math.floor(subDays(now, 1).getTime() / 1000),
      enddate: endOfDay(now).getTime() / 1000,
      pageSize: 50,
    })
    return data.filter(({ type }) => type === 'Deposit')
  }

  return {
    readKnown: async () => (await readDeposits()).map(({ id }) => id),
    isMade: async (amount: number, known: number[]) =>
      (await readDeposits()).some(({ id, balance }) => balance === amount && !known.includes(id)),
  }
}

/** Finds a deposit whose answer got lost. One that is paid at once is in the history, whatever its method. */
export function useDepositLookUp(): LookUp<StartMoneyDepositRequest, StartMoneyDepositResult, number[]> {
  const { readKnown, isMade } = useFindDeposit()

  return {
    payments: {
      add: ({ input: { amount }, before: known }) => sentDeposit.begin({ amount, known }),
      remove: sentDeposit.end,
      find(input) {
        const sent = sentDeposit.find()
        return sent ? [{ input: { ...input, amount: sent.amount }, before: sent.known }] : []
      },
    },
    before: readKnown,
    find: async ({ amount }, known) => (await isMade(amount, known)) && {},
  }
}
