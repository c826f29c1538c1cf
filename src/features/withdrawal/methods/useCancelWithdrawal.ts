import { type InfiniteData, useQueryClient } from '@tanstack/react-query'
import { format } from '@/core/base/format/format'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { refreshMoney } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { useCancelWithdrawalHook } from '@/store/api/transactions'
import { getGetPendingWithdrawalsInfiniteQueryKey } from '@/store/api/withdrawals'
import type { PendingWithdrawal, PendingWithdrawalsPage } from '@/store/operations/withdrawals'
import { getWithdrawalKey } from './useGetPendingWithdrawals'
import { useReadPendingWithdrawals } from './useReadPendingWithdrawals'

/** Takes a withdrawal back while it is still pending. */
export function useCancelWithdrawal(withdrawal: PendingWithdrawal) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const client = useQueryClient()
  const cancel = useCancelWithdrawalHook()
  const readPending = useReadPendingWithdrawals()
  const { source, withdrawalId, amount } = withdrawal
  const key = getWithdrawalKey(withdrawal)

  return useWrite({
    changes: ['withdrawal', key],
    run: () => cancel(source, withdrawalId),
    lookUp: {
      // A withdrawal that has been paid out is gone too, so it must still have been pending before the request.
      before: readPending,
      find: async (_, known) => known.has(key) && !(await readPending()).has(key),
    },
    toastId: 'CancelWithdrawalToast',
    success: t('profile.withdraw.cancelPendingWithdrawalSuccessMessage', { amount: format(amount, appLanguage) }),
    refusal: { general: 'profile.withdraw.cancelPendingWithdrawalErrorMessage' },
    refresh: client =>
      Promise.all([refreshMoney(client), client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() })]),
    // It goes at once, before the list has been read anew.
    onSuccess: () =>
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
      ),
  })
}
