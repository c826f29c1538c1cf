import { useQueryClient } from '@tanstack/react-query'
import type { ETournamentType } from '@/base/enums'
import { getGetFenrookTournamentUserStatusesV2QueryKey } from '@/store/api/fenrook-tournaments'
import { getGetMultiplierTournamentUserStatusesV2QueryKey } from '@/store/api/multiplier-tournaments'
import {
  getGetFenrookTournamentRankingInfiniteQueryKey,
  getGetMultiplierTournamentRankingInfiniteQueryKey,
} from '@/store/api/tournament-play'

/** Reads a leaderboard anew, and with it the player's own place, which comes apart from it. */
export function useRefreshLeaderboard({ id, type }: { id: number; type: ETournamentType }) {
  const client = useQueryClient()
  const keys =
    type === 'Fenrook'
      ? [
          getGetFenrookTournamentRankingInfiniteQueryKey(id),
          getGetFenrookTournamentUserStatusesV2QueryKey({ ids: [id] }),
        ]
      : [
          getGetMultiplierTournamentRankingInfiniteQueryKey(id),
          getGetMultiplierTournamentUserStatusesV2QueryKey({ ids: [id] }),
        ]
  return () => Promise.all(keys.map(queryKey => client.refetchQueries({ queryKey })))
}
