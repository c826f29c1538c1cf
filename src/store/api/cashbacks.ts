// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { cashbacks } from '@/store/operations/cashbacks'

export const {
  getGetCashbacksOverviewUrl,
  useGetCashbacksOverviewHook,
  getGetCashbacksOverviewQueryKey,
  useGetCashbacksOverviewQueryOptions,
  useGetCashbacksOverview,
  getGetCashbacksOverviewInfiniteQueryKey,
  useGetCashbacksOverviewInfiniteQueryOptions,
  useGetCashbacksOverviewInfinite,
  getActivateCashbackUrl,
  useActivateCashbackHook,
  getActivateCashbackMutationKey,
  useActivateCashbackMutationOptions,
  useActivateCashback,
  getCancelCashbackUrl,
  useCancelCashbackHook,
  getCancelCashbackMutationKey,
  useCancelCashbackMutationOptions,
  useCancelCashback,
} = createFamily(cashbacks)
