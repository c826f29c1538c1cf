import { mapRead } from '@/core/reading/mapRead'
import { mergePages } from '@/core/reading/mergePages'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { useGetPendingWithdrawalsInfinite } from '@/store/api/withdrawals'
import type { PendingWithdrawal, PendingWithdrawalsPage } from '@/store/operations/withdrawals'

/** The newest hundred, more than anybody may have. */
export const PENDING_PARAMS = { pageSize: 100 }

/** Several systems hold withdrawals, and each numbers its own. */
export const getWithdrawalKey = ({ source, withdrawalId }: PendingWithdrawal) => `${source}/${withdrawalId}`

const mergePendingWithdrawals = ({ pages }: { pages: PendingWithdrawalsPage[] }) =>
  mergePages(
    pages.map(({ data }) => data),
    getWithdrawalKey,
  )

/** The withdrawals on their way. */
export const useGetPendingWithdrawals = () =>
  mapRead(useGetPendingWithdrawalsInfinite(PENDING_PARAMS, { query: PAGE_BY_PAGE }), mergePendingWithdrawals)
