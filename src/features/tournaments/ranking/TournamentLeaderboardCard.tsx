import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { isFenrookTournament, isMultiplierTournament, type Tournament } from '../tournamentKind'
import { useMultiplierTournamentStatus } from '../useMultiplierTournamentStatus'
import { WHILE_SHOWN } from '../useTournamentRankingData'
import type { Leaderboard } from './getRankingRows'
import { TournamentLeaderboardCardView } from './TournamentLeaderboardCardView'
import { useFenrookLeaderboard } from './useFenrookLeaderboard'
import { useMultiplierLeaderboard } from './useMultiplierLeaderboard'

const loading: Leaderboard = {
  ranking: { data: undefined, isError: false, refetch: async () => {} },
  ownEntries: [],
}

/** The top of the leaderboard; it waits for the tournament where that is still being read. */
export function TournamentLeaderboardCard({ tournament }: { tournament?: Tournament }) {
  if (!tournament) return <TournamentLeaderboardCardView leaderboard={loading} />
  if (isFenrookTournament(tournament)) return <FenrookTournamentLeaderboardCard tournament={tournament} />
  if (isMultiplierTournament(tournament)) return <MultiplierTournamentLeaderboardCard tournament={tournament} />
  return null
}

function MultiplierTournamentLeaderboardCard({ tournament }: { tournament: MultiplierTournamentV2 }) {
  const { status } = useMultiplierTournamentStatus(tournament, WHILE_SHOWN)
  return (
    <TournamentLeaderboardCardView
      isMultiplier
      tournament={tournament}
      leaderboard={useMultiplierLeaderboard(tournament)}
      playerCount={tournament.totalNumberOfPlayers ?? status?.totalNumberOfPlayers}
    />
  )
}

function FenrookTournamentLeaderboardCard({ tournament }: { tournament: FenrookTournamentV2 }) {
  const leaderboard = useFenrookLeaderboard(tournament)
  if (leaderboard.ranking.data?.length === 0 && !leaderboard.ownEntries.length) return null
  return <TournamentLeaderboardCardView tournament={tournament} leaderboard={leaderboard} />
}
