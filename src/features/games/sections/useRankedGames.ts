import { useGetGamesV2 } from '@/store/api/games'
import type { RtpRankingEntry } from '@/store/operations/games'
import { toRankedGames } from './gameRankings'

/** The games behind the entries of a ranking. */
export function useRankedGames(entries: readonly RtpRankingEntry[]) {
  const gameIds = entries.map(({ gameId }) => gameId)
  const { data, isLoading } = useGetGamesV2(
    { gameIds, filterDeviceType: 'mobile', resultsPerPage: gameIds.length },
    { query: { enabled: gameIds.length > 0 } },
  )
  return { rankedGames: toRankedGames(entries, data?.results ?? []), isLoading }
}
