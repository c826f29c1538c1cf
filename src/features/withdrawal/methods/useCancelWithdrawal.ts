import { type InfiniteData, useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { format } from '@/base/format/format'
import { getNow } from '@/base/time/clock'
import { BOOKING_MS, isNewer, type Past, useTransactions } from '@/common/payments/useTransactions'
import { refreshMoney } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { useCancelWithdrawalHook } from '@/store/api/transactions'
import { getGetPendingWithdrawalsInfiniteQueryKey, useGetPendingWithdrawalsHook } from '@/store/api/withdrawals'
import type { PendingWithdrawal, PendingWithdrawalsPage } from '@/store/operations/withdrawals'
import { forgetWithdrawal } from '../start/useStartWithdrawal'
import { getWithdrawalKey, hideCancelled, PENDING_PARAMS } from './useGetPendingWithdrawals'

/** Takes a withdrawal back while it is still pending. */
export function useCancelWithdrawal(withdrawal: PendingWithdrawal) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const client = useQueryClient()
  const cancel = useCancelWithdrawalHook()
  const readPending = useGetPendingWithdrawalsHook()
  const cancellations = useTransactions('CancelledWithdrawal')
  const { source, withdrawalId, amount } = withdrawal
  const key = getWithdrawalKey(withdrawal)
  /** When the withdrawal was last known to be pending. */
  const listedAt = useRef(0)

  // One that has been paid out is gone too, and another of the same amount may have been cancelled.
  async function isCancelled(past: Past, until?: number) {
    const [cancelled, { data = [] }] = await Promise.all([
      cancellations.read(past.at, until),
      readPending(PENDING_PARAMS),
    ])
    const isPending = data.some(other => getWithdrawalKey(other) === key)
    return !isPending && cancelled.some(entry => entry.balance === amount && isNewer(entry, past))
  }

  return useWrite({
    changes: ['withdrawal', key],
    run() {
      const list = client.getQueryState(getGetPendingWithdrawalsInfiniteQueryKey(PENDING_PARAMS))
      listedAt.current = getNow() - Date.now() + (list?.dataUpdatedAt ?? Date.now())
      return cancel(source, withdrawalId)
    },
    lookUp: { before: cancellations.readPast, find: (_, past) => isCancelled(past, past.at + BOOKING_MS) },
    findDone: () => isCancelled({ at: listedAt.current }),
    toastId: 'CancelWithdrawalToast',
    success: t('profile.withdraw.cancelPendingWithdrawalSuccessMessage', { amount: format(amount, appLanguage) }),
    refusal: { general: 'profile.withdraw.cancelPendingWithdrawalErrorMessage' },
    refresh: client =>
      Promise.all([refreshMoney(client), client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() })]),
    onSuccess() {
      forgetWithdrawal(amount)
      hideCancelled(key)
      // It goes at once, before the list has been read anew.
      client.setQueriesData<InfiniteData<PendingWithdrawalsPage>>(
        { queryKey: getGetPendingWithdrawalsInfiniteQueryKey() },
        list =>
          list && {
            ...list,
            pages: list.pages.map(page => ({
              ...page,
              data: page.data?.filter(other => getWithdrawalKey(other) !== key),
            })),
          },
      )
    },
  })
}
