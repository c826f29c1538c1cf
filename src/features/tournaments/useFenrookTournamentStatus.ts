import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetFenrookTournamentUserStatusesV2 } from '@/store/api/fenrook-tournaments'
import type { FenrookTournamentV2 } from '@/store/records/fenrook-tournaments'
import { useTournamentPhase } from './useTournamentPhase'

/** Where the player stands in a Fenrook tournament; nothing before its start and for visitors. */
export function useFenrookTournamentStatus(tournament: Pick<FenrookTournamentV2, 'id' | 'start' | 'end'>) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const hasStarted = useTournamentPhase(tournament) !== 'Scheduled'
  const enabled = isLoggedIn && hasStarted
  const { data, isError, refetch } = useGetFenrookTournamentUserStatusesV2(
    { ids: [tournament.id] },
    { query: { staleTime: 10_000, enabled } },
  )
  return { status: data?.statuses[tournament.id], isLoading: enabled && !data && !isError, isError, refetch }
}
