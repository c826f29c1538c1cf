// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { sportsBoostedAccount } from '@/store/operations/sports-boosted-account'

export const {
  getGetSportsBoostedAccountOverviewUrl,
  useGetSportsBoostedAccountOverviewHook,
  getGetSportsBoostedAccountOverviewQueryKey,
  useGetSportsBoostedAccountOverviewQueryOptions,
  useGetSportsBoostedAccountOverview,
  getClaimSportsBoostedAccountUrl,
  useClaimSportsBoostedAccountHook,
  getClaimSportsBoostedAccountMutationKey,
  useClaimSportsBoostedAccountMutationOptions,
  useClaimSportsBoostedAccount,
} = createFamily(sportsBoostedAccount)
