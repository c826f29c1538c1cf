// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { withdrawals } from '@/store/operations/withdrawals'

export const {
  getGetWithdrawalInfoV2Url,
  useGetWithdrawalInfoV2Hook,
  getGetWithdrawalInfoV2QueryKey,
  useGetWithdrawalInfoV2QueryOptions,
  useGetWithdrawalInfoV2,
  getStartWithdrawalV2Url,
  useStartWithdrawalV2Hook,
  getStartWithdrawalV2MutationKey,
  useStartWithdrawalV2MutationOptions,
  useStartWithdrawalV2,
  getGetPendingWithdrawalsUrl,
  useGetPendingWithdrawalsHook,
  getGetPendingWithdrawalsQueryKey,
  useGetPendingWithdrawalsQueryOptions,
  useGetPendingWithdrawals,
  getGetPendingWithdrawalsInfiniteQueryKey,
  useGetPendingWithdrawalsInfiniteQueryOptions,
  useGetPendingWithdrawalsInfinite,
  getGetWithdrawalsPendingFirstUrl,
  useGetWithdrawalsPendingFirstHook,
  getGetWithdrawalsPendingFirstQueryKey,
  useGetWithdrawalsPendingFirstQueryOptions,
  useGetWithdrawalsPendingFirst,
  getGetAutomaticWithdrawalUserStateUrl,
  useGetAutomaticWithdrawalUserStateHook,
  getGetAutomaticWithdrawalUserStateQueryKey,
  useGetAutomaticWithdrawalUserStateQueryOptions,
  useGetAutomaticWithdrawalUserState,
} = createFamily(withdrawals)
