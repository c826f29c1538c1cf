// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { sportsBonus } from '@/store/operations/sports-bonus'

export const {
  getGetSportsBonusOverviewUrl,
  useGetSportsBonusOverviewHook,
  getGetSportsBonusOverviewQueryKey,
  useGetSportsBonusOverviewQueryOptions,
  useGetSportsBonusOverview,
  getClaimSportsBonusUrl,
  useClaimSportsBonusHook,
  getClaimSportsBonusMutationKey,
  useClaimSportsBonusMutationOptions,
  useClaimSportsBonus,
  getCancelSportsBonusAccountUrl,
  useCancelSportsBonusAccountHook,
  getCancelSportsBonusAccountMutationKey,
  useCancelSportsBonusAccountMutationOptions,
  useCancelSportsBonusAccount,
} = createFamily(sportsBonus)
