import { useGetLoyaltyStatus } from '@/store/api/loyalty'

/** The player's rank in the club, and what there is to spend in its shop. */
export const useLoyaltyStatus = ({ enabled = true } = {}) =>
  useGetLoyaltyStatus({ query: { enabled, staleTime: 1_000_000 } })
