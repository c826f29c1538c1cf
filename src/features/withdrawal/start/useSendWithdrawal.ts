import { type InfiniteData, onlineManager, useMutation, useQueryClient } from '@tanstack/react-query'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import {
  getStartWithdrawalV2MutationKey,
  useGetPendingWithdrawalsInfiniteQueryOptions,
  useStartWithdrawalV2Hook,
} from '@/store/api/withdrawals'
import type { PendingWithdrawalsPage, StartWithdrawalRequest } from '@/store/records/withdrawals'
import { getWithdrawalKey, mergePendingWithdrawals, PENDING_PARAMS } from '../methods/useGetPendingWithdrawals'
import { getErrorReason } from '../methods/withdrawalRefusals'

/**
 * Sends the start of a withdrawal. One whose answer got lost may have gone through all the same: the list of pending
 * withdrawals tells, before the player is asked to try again.
 */
export function useSendWithdrawal() {
  const client = useQueryClient()
  const send = useStartWithdrawalV2Hook()
  const pending = useGetPendingWithdrawalsInfiniteQueryOptions(PENDING_PARAMS, { query: PAGE_BY_PAGE })

  /** Waits for a connection, if need be. */
  async function findNew(known: InfiniteData<PendingWithdrawalsPage>, amount: number) {
    const keys = mergePendingWithdrawals(known).map(getWithdrawalKey)
    const current = await client.infiniteQuery(pending)
    return mergePendingWithdrawals(current).find(
      withdrawal => withdrawal.amount === amount && !keys.includes(getWithdrawalKey(withdrawal)),
    )
  }

  return useMutation({
    mutationKey: getStartWithdrawalV2MutationKey(),
    async mutationFn(request: StartWithdrawalRequest) {
      const known = client.getQueryData<InfiniteData<PendingWithdrawalsPage>>(pending.queryKey!)
      const wasOnline = onlineManager.isOnline()
      try {
        return await send(request)
      } catch (error) {
        const mayBeUnderWay = known && wasOnline && !getErrorReason(error)
        if (mayBeUnderWay && (await findNew(known, request.amount).catch(() => undefined))) return {}
        throw error
      }
    },
  })
}
