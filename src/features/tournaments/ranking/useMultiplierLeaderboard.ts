import { useProfile } from '@/core/account/useProfile'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { useMultiplierTournamentRanking } from '../useMultiplierTournamentRanking'
import type { Leaderboard } from './getRankingRows'
import { useRefreshLeaderboard } from './useRefreshLeaderboard'

/** The leaderboard with the player's own places, as far as it has been read. */
export function useMultiplierLeaderboard(tournament: MultiplierTournamentV2): Leaderboard {
  const username = useProfile().data?.username
  const ranking = useMultiplierTournamentRanking(tournament)
  useRefreshOnFocus(useRefreshLeaderboard({ id: tournament.id, type: 'Multiplier' }))
  const ownEntries = (username && ranking.data?.filter(entry => entry.username === username)) || []
  return { ranking, ownEntries, username }
}
