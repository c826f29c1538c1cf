// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { operatorJackpots } from '@/store/operations/operator-jackpots'

export const {
  getGetAvailableOperatorJackpotInstancesByConfigIdsUrl,
  useGetAvailableOperatorJackpotInstancesByConfigIdsHook,
  getGetAvailableOperatorJackpotInstancesByConfigIdsQueryKey,
  useGetAvailableOperatorJackpotInstancesByConfigIdsQueryOptions,
  useGetAvailableOperatorJackpotInstancesByConfigIds,
  getGetDetailedOperatorJackpotHistoryUrl,
  useGetDetailedOperatorJackpotHistoryHook,
  getGetDetailedOperatorJackpotHistoryQueryKey,
  useGetDetailedOperatorJackpotHistoryQueryOptions,
  useGetDetailedOperatorJackpotHistory,
  getGetAvailableOperatorJackpotInstancesUrl,
  useGetAvailableOperatorJackpotInstancesHook,
  getGetAvailableOperatorJackpotInstancesQueryKey,
  useGetAvailableOperatorJackpotInstancesQueryOptions,
  useGetAvailableOperatorJackpotInstances,
  getGetDetailedOperatorJackpotInstanceByIdUrl,
  useGetDetailedOperatorJackpotInstanceByIdHook,
  getGetDetailedOperatorJackpotInstanceByIdQueryKey,
  useGetDetailedOperatorJackpotInstanceByIdQueryOptions,
  useGetDetailedOperatorJackpotInstanceById,
} = createFamily(operatorJackpots)
