// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { boosts } from '@/store/operations/boosts'

export const {
  getGetBoostsOverviewV2Url,
  useGetBoostsOverviewV2Hook,
  getGetBoostsOverviewV2QueryKey,
  useGetBoostsOverviewV2QueryOptions,
  useGetBoostsOverviewV2,
  getGetBoostsOverviewV2InfiniteQueryKey,
  useGetBoostsOverviewV2InfiniteQueryOptions,
  useGetBoostsOverviewV2Infinite,
  getGetBoostsUrl,
  useGetBoostsHook,
  getGetBoostsQueryKey,
  useGetBoostsQueryOptions,
  useGetBoosts,
  getActivateBoostUrl,
  useActivateBoostHook,
  getActivateBoostMutationKey,
  useActivateBoostMutationOptions,
  useActivateBoost,
  getCancelBoostUrl,
  useCancelBoostHook,
  getCancelBoostMutationKey,
  useCancelBoostMutationOptions,
  useCancelBoost,
  getGetBoostsOverviewUrl,
  useGetBoostsOverviewHook,
  getGetBoostsOverviewQueryKey,
  useGetBoostsOverviewQueryOptions,
  useGetBoostsOverview,
} = createFamily(boosts)
