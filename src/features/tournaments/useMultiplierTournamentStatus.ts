import {
  useGetMultiplierTournamentUserStatusesV2,
  useGetMultiplierTournamentUserStatusesV2Hook,
} from '@/store/api/multiplier-tournaments'
import { createStatusHook } from './createStatusHook'

/** Where the player stands in a multiplier tournament; nothing before its start and for visitors. */
export const useMultiplierTournamentStatus = createStatusHook(
  useGetMultiplierTournamentUserStatusesV2,
  useGetMultiplierTournamentUserStatusesV2Hook,
)
