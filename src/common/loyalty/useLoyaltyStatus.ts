import { useGetLoyaltyStatus } from '@/store/api/loyalty'

/** The player's rank in the club, and what there is to spend in its shop: a fresh one is read when its screen opens. */
export const useLoyaltyStatus = ({ enabled = true, isFresh = false } = {}) =>
  useGetLoyaltyStatus({ query: { enabled, staleTime: isFresh ? 0 : 1_000_000 } })
