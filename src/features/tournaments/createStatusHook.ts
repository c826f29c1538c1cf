import type { UseQueryResult } from '@tanstack/react-query'
import { useAuthStore } from '@/login/useAuthStore'
import type { ReadOptions } from '@/store/family'
import type { UnixSeconds } from '@/store/records/common'
import type { TournamentUserStatuses } from '@/store/records/tournaments'
import { askTogether } from './askTogether'
import { useTournamentPhase } from './useTournamentPhase'

/** The clocks may differ by as much, and what is asked too early is refused. */
const CLOCK_DIFFERENCE_SECONDS = 3

type Params = { ids: number[] }
type Schedule = { id: number; start: UnixSeconds; end: UnixSeconds }

/** Both kinds of tournaments tell in the same way where the player stands in them. */
export function createStatusHook<Status>(
  useStatuses: (
    params: Params,
    options: ReadOptions<TournamentUserStatuses<Status>>,
  ) => UseQueryResult<TournamentUserStatuses<Status>, unknown>,
  useReadStatuses: () => (params: Params) => Promise<TournamentUserStatuses<Status>>,
) {
  const readTogether = askTogether<TournamentUserStatuses<Status>>()

  return function useStatus({ id, start, end }: Schedule, { refetchInterval }: { refetchInterval?: number } = {}) {
    const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
    const hasStarted = useTournamentPhase({ start, end }) !== 'Scheduled'
    const canBeAsked = useTournamentPhase({ start: start + CLOCK_DIFFERENCE_SECONDS, end }) !== 'Scheduled'
    const read = useReadStatuses()
    const { data, isError, refetch } = useStatuses(
      { ids: [id] },
      {
        query: {
          staleTime: 10_000,
          refetchInterval,
          enabled: isLoggedIn && canBeAsked,
          queryFn: () => readTogether(id, ids => read({ ids })),
        },
      },
    )
    return { status: data?.statuses?.[id], isLoading: isLoggedIn && hasStarted && !data && !isError, isError, refetch }
  }
}
