import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { useGetTransactionsHistoryInfinite } from '@/store/api/transactions'
import { HISTORY_PAGE_SIZE, type HistoryRange, toPeriod } from '../period'

/** Every movement of the player's money between two days. */
export const useTransactionHistory = (range: HistoryRange) =>
  useGetTransactionsHistoryInfinite({ ...toPeriod(range), pageSize: HISTORY_PAGE_SIZE }, { query: PAGE_BY_PAGE })
