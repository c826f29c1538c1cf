import { mapRead } from '@/core/reading/mapRead'
import { mergePages } from '@/core/reading/mergePages'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { useGetPendingWithdrawalsInfinite } from '@/store/api/withdrawals'
import type { PendingWithdrawal, PendingWithdrawalsPage } from '@/store/operations/withdrawals'

/** The newest hundred, more than anybody may have. */
export const PENDING_PARAMS = { pageSize: 100 }

/** Several systems hold withdrawals, and each numbers its own. */
export const getWithdrawalKey = ({ source, withdrawalId }: PendingWithdrawal) => `${source}/${withdrawalId}`

const cancelledKeys = new Set<string>()
/** By then the list has been read anew from copies that know of the change, also on a slow line. */
const LAG_MS = 20_000

/** Leaves out a withdrawal that has been cancelled while the back end may still list it. */
export function hideCancelled(key: string) {
  cancelledKeys.add(key)
  setTimeout(() => cancelledKeys.delete(key), LAG_MS)
}

const mergePendingWithdrawals = ({ pages }: { pages: PendingWithdrawalsPage[] }) =>
  mergePages(
    pages.map(({ data }) => data),
    getWithdrawalKey,
  ).filter(withdrawal => !cancelledKeys.has(getWithdrawalKey(withdrawal)))

/** The withdrawals on their way. */
export const useGetPendingWithdrawals = () =>
  mapRead(useGetPendingWithdrawalsInfinite(PENDING_PARAMS, { query: PAGE_BY_PAGE }), mergePendingWithdrawals)
