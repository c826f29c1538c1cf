import { useAuthStore } from '@/core/session/useAuthStore'
import {
  useGetFenrookTournamentUserStatusesV2,
  useGetFenrookTournamentUserStatusesV2Hook,
} from '@/store/api/fenrook-tournaments'
import type { FenrookTournamentUserStatus, FenrookTournamentV2 } from '@/store/records/fenrook-tournaments'
import type { TournamentUserStatuses } from '@/store/records/tournaments'
import { askTogether } from './askTogether'
import { useTournamentPhase } from './useTournamentPhase'

const readStatuses = askTogether<TournamentUserStatuses<FenrookTournamentUserStatus>>()

/** Where the player stands in a Fenrook tournament; nothing before its start and for visitors. */
export function useFenrookTournamentStatus(tournament: Pick<FenrookTournamentV2, 'id' | 'start' | 'end'>) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const hasStarted = useTournamentPhase(tournament) !== 'Scheduled'
  const read = useGetFenrookTournamentUserStatusesV2Hook()
  const enabled = isLoggedIn && hasStarted
  const { data, isError, refetch } = useGetFenrookTournamentUserStatusesV2(
    { ids: [tournament.id] },
    {
      query: {
        staleTime: 10_000,
        enabled,
        queryFn: () => readStatuses(tournament.id, ids => read({ ids })),
      },
    },
  )
  return { status: data?.statuses[tournament.id], isLoading: enabled && !data && !isError, isError, refetch }
}
