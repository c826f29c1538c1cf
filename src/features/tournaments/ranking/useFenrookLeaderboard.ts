import { useProfile } from '@/core/account/useProfile'
import { toItems } from '@/core/reading/toItems'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { useFenrookTournamentMyRanking } from '../useFenrookTournamentMyRanking'
import { useFenrookTournamentRanking } from '../useFenrookTournamentRanking'
import type { Leaderboard } from './getRankingRows'
import { useRefreshLeaderboard } from './useRefreshLeaderboard'

/** The leaderboard with a place for each of the player's entries. */
export function useFenrookLeaderboard(tournament: FenrookTournamentV2): Leaderboard {
  const username = useProfile().data?.username
  const ranking = useFenrookTournamentRanking(tournament)
  const myRanking = useFenrookTournamentMyRanking(tournament)
  useRefreshOnFocus(useRefreshLeaderboard({ id: tournament.id, type: 'Fenrook' }))

  // The others wait for the player's own places, or these would push them down.
  const isWaiting = !myRanking.data && !myRanking.isError
  const waiting = { ...ranking, data: undefined, isError: false }
  return {
    ranking: isWaiting ? { ...waiting, items: toItems(waiting) } : ranking,
    ownEntries: myRanking.data ?? [],
    username,
  }
}
