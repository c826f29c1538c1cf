import type { Read } from '@/core/reading/Read'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { useParams } from '@/core/screens/useParams'
import { useGetFenrookTournamentV2 } from '@/store/api/fenrook-tournaments'
import { useGetMultiplierTournamentV2 } from '@/store/api/multiplier-tournaments'
import type { Tournament } from './tournamentKind'

/** The tournament of a tournament sheet, read anew each time the player comes back to it. */
export function useTournament(): Read<Tournament> {
  const { id, type } = useParams('TournamentDetailsFormSheet')
  const fenrook = useGetFenrookTournamentV2(id, { query: { enabled: type === 'Fenrook' } })
  const multiplier = useGetMultiplierTournamentV2(id, { query: { enabled: type === 'Multiplier' } })
  const read = type === 'Fenrook' ? fenrook : multiplier
  useRefreshOnFocus(read.refetch)
  return read
}
