import { endOfDay } from 'date-fns/endOfDay'
import { subDays } from 'date-fns/subDays'
import { getNow } from '@/core/base/time/clock'
import { useGetTransactionsHistoryHook } from '@/store/api/transactions'

/** Reads the deposits of the last day that have been booked. */
export function useReadDeposits() {
  const readHistory = useGetTransactionsHistoryHook()
  return async () => {
    const now = getNow()
    const { data = [] } = await readHistory({
      startdate: Math.floor(subDays(now, 1).getTime() / 1000),
      enddate: endOfDay(now).getTime() / 1000,
      pageSize: 50,
    })
    return data.filter(({ type }) => type === 'Deposit')
  }
}
