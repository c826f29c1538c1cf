import type { ECashbackStatus } from '@/base/enums'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelCashbackHook, useGetCashbacksOverviewHook } from '@/store/api/cashbacks'

const current = ['Active', 'AwaitingWin', 'Unclaimed', 'Scheduled'] as const

/** Gives up a cashback with all that it has earned. */
export function useCancelCashback(id: number, onCancelled?: () => unknown) {
  const { t } = useTranslation()
  const [cashbackFeatureName = ''] = usePromotionNames(['CashbackName'])
  const values = { cashbackFeatureName }
  const cancel = useCancelCashbackHook()
  const readCashbacks = useGetCashbacksOverviewHook()

  async function isListed(...statuses: readonly ECashbackStatus[]) {
    const lists = await Promise.all(
      statuses.map(status => readCashbacks({ status, sortOrder: 'descending', pageSize: 100 })),
    )
    return lists.some(({ cashbacksOverview }) => cashbacksOverview?.some(cashback => cashback.id === id))
  }

  /** One that has ended is listed as finished. That list is read last, or it could move there unseen. */
  const isCancelled = async () => !(await isListed(...current)) && !(await isListed('Finished'))

  return useWrite({
    changes: ['cashback', id],
    run: () => cancel(id),
    lookUp: { find: isCancelled },
    findDone: isCancelled,
    toastId: 'CancelCashbackToast',
    success: t('profile.promotions.cashback.cancelCashbackSuccessMessage', values),
    refusal: { general: 'profile.promotions.cashback.cancelCashbackErrorMessage', values },
    refresh: refreshPromotions,
    onSuccess: onCancelled,
  })
}
