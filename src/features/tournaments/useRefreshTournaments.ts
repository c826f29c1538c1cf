import { type InvalidateOptions, type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { getGetFenrookTournamentsV2QueryKey } from '@/store/api/fenrook-tournaments'
import { getGetMultiplierTournamentsV2QueryKey } from '@/store/api/multiplier-tournaments'

/** Reads all lists of tournaments anew. */
export const refreshTournaments = (client: QueryClient, options?: InvalidateOptions) =>
  Promise.all(
    [getGetFenrookTournamentsV2QueryKey(), getGetMultiplierTournamentsV2QueryKey()].map(queryKey =>
      client.invalidateQueries({ queryKey }, options),
    ),
  )

export function useRefreshTournaments() {
  const client = useQueryClient()
  const refetch = () => refreshTournaments(client)
  return { refetch, ...useRefreshByUser(refetch) }
}
