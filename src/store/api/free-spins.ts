// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { freeSpins } from '@/store/operations/free-spins'

export const {
  getGetFreeSpinsUrl,
  useGetFreeSpinsHook,
  getGetFreeSpinsQueryKey,
  useGetFreeSpinsQueryOptions,
  useGetFreeSpins,
  getGetFreeSpinsHistoryUrl,
  useGetFreeSpinsHistoryHook,
  getGetFreeSpinsHistoryQueryKey,
  useGetFreeSpinsHistoryQueryOptions,
  useGetFreeSpinsHistory,
  getGetFreeSpinsHistoryInfiniteQueryKey,
  useGetFreeSpinsHistoryInfiniteQueryOptions,
  useGetFreeSpinsHistoryInfinite,
  getGetFreeSpinsByIdUrl,
  useGetFreeSpinsByIdHook,
  getGetFreeSpinsByIdQueryKey,
  useGetFreeSpinsByIdQueryOptions,
  useGetFreeSpinsById,
  getClaimFreeSpinsUrl,
  useClaimFreeSpinsHook,
  getClaimFreeSpinsMutationKey,
  useClaimFreeSpinsMutationOptions,
  useClaimFreeSpins,
} = createFamily(freeSpins)
