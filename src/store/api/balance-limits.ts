// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { balanceLimits } from '@/store/operations/balance-limits'

export const {
  getGetActiveBalanceLimitV2Url,
  useGetActiveBalanceLimitV2Hook,
  getGetActiveBalanceLimitV2QueryKey,
  useGetActiveBalanceLimitV2QueryOptions,
  useGetActiveBalanceLimitV2,
  getGetBalanceLimitUpdateRequestsByStateUrl,
  useGetBalanceLimitUpdateRequestsByStateHook,
  getGetBalanceLimitUpdateRequestsByStateQueryKey,
  useGetBalanceLimitUpdateRequestsByStateQueryOptions,
  useGetBalanceLimitUpdateRequestsByState,
  getGetBalanceLimitUpdateRequestsByStateInfiniteQueryKey,
  useGetBalanceLimitUpdateRequestsByStateInfiniteQueryOptions,
  useGetBalanceLimitUpdateRequestsByStateInfinite,
  getRequestBalanceLimitUpdateUrl,
  useRequestBalanceLimitUpdateHook,
  getRequestBalanceLimitUpdateMutationKey,
  useRequestBalanceLimitUpdateMutationOptions,
  useRequestBalanceLimitUpdate,
  getGetBalanceLimitsByStatusUrl,
  useGetBalanceLimitsByStatusHook,
  getGetBalanceLimitsByStatusQueryKey,
  useGetBalanceLimitsByStatusQueryOptions,
  useGetBalanceLimitsByStatus,
} = createFamily(balanceLimits)
