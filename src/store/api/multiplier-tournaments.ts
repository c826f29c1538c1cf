// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { multiplierTournaments } from '@/store/operations/multiplier-tournaments'

export const {
  getGetMultiplierTournamentsV2Url,
  useGetMultiplierTournamentsV2Hook,
  getGetMultiplierTournamentsV2QueryKey,
  useGetMultiplierTournamentsV2QueryOptions,
  useGetMultiplierTournamentsV2,
  getGetMultiplierTournamentV2Url,
  useGetMultiplierTournamentV2Hook,
  getGetMultiplierTournamentV2QueryKey,
  useGetMultiplierTournamentV2QueryOptions,
  useGetMultiplierTournamentV2,
  getGetMultiplierTournamentUserStatusesV2Url,
  useGetMultiplierTournamentUserStatusesV2Hook,
  getGetMultiplierTournamentUserStatusesV2QueryKey,
  useGetMultiplierTournamentUserStatusesV2QueryOptions,
  useGetMultiplierTournamentUserStatusesV2,
  getRegisterForMultiplierTournamentUrl,
  useRegisterForMultiplierTournamentHook,
  getRegisterForMultiplierTournamentMutationKey,
  useRegisterForMultiplierTournamentMutationOptions,
  useRegisterForMultiplierTournament,
  getCancelRegistrationForMultiplierTournamentUrl,
  useCancelRegistrationForMultiplierTournamentHook,
  getCancelRegistrationForMultiplierTournamentMutationKey,
  useCancelRegistrationForMultiplierTournamentMutationOptions,
  useCancelRegistrationForMultiplierTournament,
} = createFamily(multiplierTournaments)
