import type { ECashbackStatus } from '@/base/enums'
import { useCloseWhenGone } from '@/common/promotions/useCloseWhenGone'
import { useCached } from '@/core/reading/useCached'
import { getGetCashbacksOverviewQueryKey } from '@/store/api/cashbacks'
import type { CashbackOverviewEntry, CashbacksOverview } from '@/store/operations/cashbacks'

type ListedCashback = { cashback: CashbackOverviewEntry; status: ECashbackStatus }

/** The cashback of a sheet as the list read last has it by now. The sheet closes once it is in none. */
export function useFreshCashback(opened: ListedCashback): ListedCashback {
  const cashback = useCached(cache =>
    cache
      .findAll({ queryKey: getGetCashbacksOverviewQueryKey(), type: 'active' })
      .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
      .flatMap(({ state }) => (state.data as CashbacksOverview | undefined)?.cashbacksOverview ?? [])
      .find(({ id }) => id === opened.cashback.id),
  )
  useCloseWhenGone(getGetCashbacksOverviewQueryKey(), !!cashback)
  return cashback ? { cashback, status: cashback.status } : opened
}
