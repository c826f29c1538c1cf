import { useGetPendingWithdrawalsHook } from '@/store/api/withdrawals'
import { getWithdrawalKey, PENDING_PARAMS } from './useGetPendingWithdrawals'

/** Reads the withdrawals on their way now, whatever the cache holds: other devices make some too. */
export function useReadPendingWithdrawals() {
  const read = useGetPendingWithdrawalsHook()
  return async () => {
    const { data = [] } = await read(PENDING_PARAMS)
    return new Map(data.map(withdrawal => [getWithdrawalKey(withdrawal), withdrawal]))
  }
}
