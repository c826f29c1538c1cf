// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { loginSessionLimits } from '@/store/operations/login-session-limits'

export const {
  getGetActiveLoginSessionLimitsUrl,
  useGetActiveLoginSessionLimitsHook,
  getGetActiveLoginSessionLimitsQueryKey,
  useGetActiveLoginSessionLimitsQueryOptions,
  useGetActiveLoginSessionLimits,
  getGetLoginSessionLimitUpdateRequestsByStateUrl,
  useGetLoginSessionLimitUpdateRequestsByStateHook,
  getGetLoginSessionLimitUpdateRequestsByStateQueryKey,
  useGetLoginSessionLimitUpdateRequestsByStateQueryOptions,
  useGetLoginSessionLimitUpdateRequestsByState,
  getGetLoginSessionLimitUpdateRequestsByStateInfiniteQueryKey,
  useGetLoginSessionLimitUpdateRequestsByStateInfiniteQueryOptions,
  useGetLoginSessionLimitUpdateRequestsByStateInfinite,
  getRequestLoginSessionLimitUpdateUrl,
  useRequestLoginSessionLimitUpdateHook,
  getRequestLoginSessionLimitUpdateMutationKey,
  useRequestLoginSessionLimitUpdateMutationOptions,
  useRequestLoginSessionLimitUpdate,
  getGetLoginSessionLimitsByStatusUrl,
  useGetLoginSessionLimitsByStatusHook,
  getGetLoginSessionLimitsByStatusQueryKey,
  useGetLoginSessionLimitsByStatusQueryOptions,
  useGetLoginSessionLimitsByStatus,
} = createFamily(loginSessionLimits)
