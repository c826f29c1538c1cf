// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { boosterPacks } from '@/store/operations/booster-packs'

export const {
  getGetBoosterPackTokenUrl,
  useGetBoosterPackTokenHook,
  getGetBoosterPackTokenQueryKey,
  useGetBoosterPackTokenQueryOptions,
  useGetBoosterPackToken,
  getLaunchBoosterPackUrl,
  useLaunchBoosterPackHook,
  getLaunchBoosterPackQueryKey,
  useLaunchBoosterPackQueryOptions,
  useLaunchBoosterPack,
  getGetBoosterPackOverviewUrl,
  useGetBoosterPackOverviewHook,
  getGetBoosterPackOverviewQueryKey,
  useGetBoosterPackOverviewQueryOptions,
  useGetBoosterPackOverview,
} = createFamily(boosterPacks)
