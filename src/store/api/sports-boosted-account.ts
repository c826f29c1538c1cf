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
