import { useAuthStore } from '@/core/session/useAuthStore'
import {
  useGetMultiplierTournamentUserStatusesV2,
  useGetMultiplierTournamentUserStatusesV2Hook,
} from '@/store/api/multiplier-tournaments'
import type { MultiplierTournamentUserStatus, MultiplierTournamentV2 } from '@/store/records/multiplier-tournaments'
import type { TournamentUserStatuses } from '@/store/records/tournaments'
import { askTogether } from './askTogether'
import { useTournamentPhase } from './useTournamentPhase'

const readStatuses = askTogether<TournamentUserStatuses<MultiplierTournamentUserStatus>>()

/** Where the player stands in a multiplier tournament; nothing before its start and for visitors. */
export function useMultiplierTournamentStatus(tournament: Pick<MultiplierTournamentV2, 'id' | 'start' | 'end'>) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const hasStarted = useTournamentPhase(tournament) !== 'Scheduled'
  const read = useGetMultiplierTournamentUserStatusesV2Hook()
  const enabled = isLoggedIn && hasStarted
  const { data, isError, refetch } = useGetMultiplierTournamentUserStatusesV2(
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
