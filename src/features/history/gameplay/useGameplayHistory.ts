import { useGetGameplayActivityHistoryInfinite } from '@/store/api/transactions'
import { HISTORY_PAGE_SIZE, HISTORY_QUERY, type HistoryRange, toPeriod } from '../period'

/** What the player has played between two days. */
export const useGameplayHistory = (range: HistoryRange) =>
  useGetGameplayActivityHistoryInfinite({ ...toPeriod(range), pageSize: HISTORY_PAGE_SIZE }, { query: HISTORY_QUERY })
