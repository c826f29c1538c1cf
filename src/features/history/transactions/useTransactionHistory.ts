import { useGetTransactionsHistoryInfinite } from '@/store/api/transactions'
import { HISTORY_PAGE_SIZE, HISTORY_QUERY, type HistoryRange, toPeriod } from '../period'

/** Every movement of the player's money between two days. */
export const useTransactionHistory = (range: HistoryRange) =>
  useGetTransactionsHistoryInfinite({ ...toPeriod(range), pageSize: HISTORY_PAGE_SIZE }, { query: HISTORY_QUERY })
