import type { Read } from '@/core/reading/Read'
import { useRefreshAtEnd } from '@/core/reading/useRefreshAtEnd'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { useParams } from '@/core/screens/useParams'
import { useGetFenrookTournamentV2 } from '@/store/api/fenrook-tournaments'
import { useGetMultiplierTournamentV2 } from '@/store/api/multiplier-tournaments'
import { useRefreshLeaderboard } from './ranking/useRefreshLeaderboard'
import type { Tournament } from './tournamentKind'

/** The tournament of a tournament sheet, read anew when it starts or ends, and each time the player comes back to it. */
export function useTournament(): Read<Tournament> {
  const { id, type } = useParams('TournamentDetailsFormSheet')
  const fenrook = useGetFenrookTournamentV2(id, { query: { enabled: type === 'Fenrook' } })
  const multiplier = useGetMultiplierTournamentV2(id, { query: { enabled: type === 'Multiplier' } })
  const read = type === 'Fenrook' ? fenrook : multiplier
  const { start = 0, end = 0 } = read.data ?? {}
  useRefreshOnFocus(read.refetch)
  // Whoever leads a moment before the end may not have won.
  const refreshLeaderboard = useRefreshLeaderboard({ id, type })
  useRefreshAtEnd([start * 1000, end * 1000], () => Promise.all([read.refetch(), refreshLeaderboard()]))
  return read
}
