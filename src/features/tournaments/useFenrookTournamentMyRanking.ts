import type { ListRead } from '@/core/reading/ListRead'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import type { TournamentRankingEntry } from '@/store/records/tournaments'
import { useFenrookTournamentStatus } from './useFenrookTournamentStatus'
import { WHILE_SHOWN } from './useTournamentRankingData'

const placeholders: undefined[] = Array.from({ length: 10 })

/** The player's own rows of the leaderboard: each entry of a Fenrook tournament has one. */
export function useFenrookTournamentMyRanking(
  tournament: Pick<FenrookTournamentV2, 'id' | 'start' | 'end'>,
): ListRead<TournamentRankingEntry> {
  const { status, isLoading, isError, refetch } = useFenrookTournamentStatus(tournament, WHILE_SHOWN)
  const rows = status?.rankEntries ?? []
  const isUnknown = isLoading || (isError && !status)
  return { data: isUnknown ? undefined : rows, items: isLoading ? placeholders : rows, isError, refetch }
}
