import {
  useGetFenrookTournamentUserStatusesV2,
  useGetFenrookTournamentUserStatusesV2Hook,
} from '@/store/api/fenrook-tournaments'
import { createStatusHook } from './createStatusHook'

/** Where the player stands in a Fenrook tournament; nothing before its start and for visitors. */
export const useFenrookTournamentStatus = createStatusHook(
  useGetFenrookTournamentUserStatusesV2,
  useGetFenrookTournamentUserStatusesV2Hook,
)
