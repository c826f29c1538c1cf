// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { fenrookTournaments } from '@/store/operations/fenrook-tournaments'

export const {
  getGetFenrookTournamentsV2Url,
  useGetFenrookTournamentsV2Hook,
  getGetFenrookTournamentsV2QueryKey,
  useGetFenrookTournamentsV2QueryOptions,
  useGetFenrookTournamentsV2,
  getGetFenrookTournamentV2Url,
  useGetFenrookTournamentV2Hook,
  getGetFenrookTournamentV2QueryKey,
  useGetFenrookTournamentV2QueryOptions,
  useGetFenrookTournamentV2,
  getGetFenrookTournamentUserStatusesV2Url,
  useGetFenrookTournamentUserStatusesV2Hook,
  getGetFenrookTournamentUserStatusesV2QueryKey,
  useGetFenrookTournamentUserStatusesV2QueryOptions,
  useGetFenrookTournamentUserStatusesV2,
} = createFamily(fenrookTournaments)
