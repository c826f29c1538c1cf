import { useGetBoosterPackToken } from '@/store/api/booster-packs'

/**
 * What the back end of booster packs and missions wants to see. Nobody keeps it: a list reads it anew with each screen
 * and whenever the app comes back, an animation takes the one that is there.
 */
export const useBoosterPackToken = ({ isFresh = false } = {}) =>
  useGetBoosterPackToken({
    query: { gcTime: 0, staleTime: isFresh ? 0 : Infinity, refetchOnMount: true },
  })
