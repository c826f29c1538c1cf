import { useQueryClient } from '@tanstack/react-query'
import type { ETournamentType } from '@/base/enums'
import type { Read } from '@/core/reading/Read'
import { useRefreshAtEnd } from '@/core/reading/useRefreshAtEnd'
import { useGetFenrookTournamentsV2 } from '@/store/api/fenrook-tournaments'
import { useGetMultiplierTournamentsV2 } from '@/store/api/multiplier-tournaments'
import type { GetTournamentsParams } from '@/store/records/tournaments'
import type { Tournament } from './tournamentKind'
import { refreshTournaments } from './useRefreshTournaments'

type TournamentLists = Read<Tournament[]> & {
  /** The time of the latest answer, in milliseconds. */
  answeredAt: number
}

/** The tournaments of the wanted types in one list, Fenrook ones first. If one type fails, the other stands alone. */
export function useTournamentLists(params: GetTournamentsParams, types: readonly ETournamentType[]): TournamentLists {
  const client = useQueryClient()
  const [hasFenrook, hasMultiplier] = [types.includes('Fenrook'), types.includes('Multiplier')]
  const fenrook = useGetFenrookTournamentsV2(params, { query: { staleTime: 1_000_000, enabled: hasFenrook } })
  const multiplier = useGetMultiplierTournamentsV2(params, { query: { staleTime: 1_000_000, enabled: hasMultiplier } })
  const reads = [...(hasFenrook ? [fenrook] : []), ...(hasMultiplier ? [multiplier] : [])]

  const tournaments = reads.flatMap<Tournament>(({ data }) => data?.tournaments ?? [])
  // When a tournament starts or ends, it moves to another list, so all lists are read again, even those not on screen.
  useRefreshAtEnd(
    tournaments.flatMap(({ start, end }) => [start * 1000, end * 1000]),
    () => refreshTournaments(client, { cancelRefetch: false }),
  )
  const isWaiting = reads.some(({ data, isError }) => !data && !isError)
  const hasFailed = !tournaments.length && reads.some(({ data, isError }) => !data && isError)
  return {
    data: isWaiting || hasFailed ? undefined : tournaments,
    isError: !isWaiting && hasFailed,
    answeredAt: Math.max(0, ...reads.map(({ dataUpdatedAt }) => dataUpdatedAt)),
    refetch: () => Promise.all(reads.map(({ refetch }) => refetch())),
  }
}
