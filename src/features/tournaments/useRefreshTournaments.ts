import { useQueryClient } from '@tanstack/react-query'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { getGetFenrookTournamentsV2QueryKey } from '@/store/api/fenrook-tournaments'
import { getGetMultiplierTournamentsV2QueryKey } from '@/store/api/multiplier-tournaments'

/** Reads all lists of tournaments anew. */
export function useRefreshTournaments() {
  const client = useQueryClient()
  const refetch = () =>
    Promise.all(
      [getGetFenrookTournamentsV2QueryKey(), getGetMultiplierTournamentsV2QueryKey()].map(queryKey =>
        client.invalidateQueries({ queryKey }),
      ),
    )
  return { refetch, ...useRefreshByUser(refetch) }
}
