import { useQueryClient } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'
import { getGetCashbacksOverviewQueryKey } from '@/store/api/cashbacks'
import type { ECashbackStatus } from '@/store/enums'
import type { CashbackOverviewEntry, CashbacksOverview } from '@/store/operations/cashbacks'

type ListedCashback = { cashback: CashbackOverviewEntry; status: ECashbackStatus }

/** The cashback as the list read last has it by now; one that is in none stays as it was opened. */
export function useFreshCashback(opened: ListedCashback): ListedCashback {
  const cache = useQueryClient().getQueryCache()
  const find = () =>
    cache
      .findAll({ queryKey: getGetCashbacksOverviewQueryKey() })
      .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
      .flatMap(({ state }) => (state.data as CashbacksOverview | undefined)?.cashbacksOverview ?? [])
      .find(({ id }) => id === opened.cashback.id)
  const cashback = useSyncExternalStore(onChange => cache.subscribe(onChange), find)
  return cashback ? { cashback, status: cashback.status } : opened
}
