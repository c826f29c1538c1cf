import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { useGetGameplayActivityHistoryInfinite } from '@/store/api/transactions'
import { HISTORY_PAGE_SIZE, type HistoryRange, toPeriod } from '../period'

/** What the player has played between two days. */
export const useGameplayHistory = (range: HistoryRange) =>
  useGetGameplayActivityHistoryInfinite({ ...toPeriod(range), pageSize: HISTORY_PAGE_SIZE }, { query: PAGE_BY_PAGE })
