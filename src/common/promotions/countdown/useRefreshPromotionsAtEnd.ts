import { useQueryClient } from '@tanstack/react-query'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useRefreshAtEnd } from '@/core/reading/useRefreshAtEnd'

/** What can be done with a promotion changes when its time, in milliseconds, is over. Several may end at once. */
export function useRefreshPromotionsAtEnd(endsAt: number) {
  const client = useQueryClient()
  useRefreshAtEnd([endsAt], () => refreshPromotions(client, { cancelRefetch: false }))
}
