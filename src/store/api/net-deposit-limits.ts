// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { netDepositLimits } from '@/store/operations/net-deposit-limits'

export const {
  getGetActiveNetDepositLimitsUrl,
  useGetActiveNetDepositLimitsHook,
  getGetActiveNetDepositLimitsQueryKey,
  useGetActiveNetDepositLimitsQueryOptions,
  useGetActiveNetDepositLimits,
  getGetNetDepositLimitUpdateRequestsByStateUrl,
  useGetNetDepositLimitUpdateRequestsByStateHook,
  getGetNetDepositLimitUpdateRequestsByStateQueryKey,
  useGetNetDepositLimitUpdateRequestsByStateQueryOptions,
  useGetNetDepositLimitUpdateRequestsByState,
} = createFamily(netDepositLimits)
