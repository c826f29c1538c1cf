import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetMultiplierTournamentUserStatusesV2 } from '@/store/api/multiplier-tournaments'
import type { MultiplierTournamentV2 } from '@/store/records/multiplier-tournaments'
import { useTournamentPhase } from './useTournamentPhase'

/** Where the player stands in a multiplier tournament; nothing before its start and for visitors. */
export function useMultiplierTournamentStatus(tournament: Pick<MultiplierTournamentV2, 'id' | 'start' | 'end'>) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const hasStarted = useTournamentPhase(tournament) !== 'Scheduled'
  const enabled = isLoggedIn && hasStarted
  const { data, isError, refetch } = useGetMultiplierTournamentUserStatusesV2(
    { ids: [tournament.id] },
    { query: { staleTime: 10_000, enabled } },
  )
  return { status: data?.statuses[tournament.id], isLoading: enabled && !data && !isError, isError, refetch }
}
