import { useGetBoosterPackToken } from '@/store/api/booster-packs'

/**
 * The token that the back end of booster packs and missions demands. Lists use `isFresh` to read it again on each
 * screen and whenever the app comes back. Animations use the token that is already there.
 */
export const useBoosterPackToken = ({ isFresh = false } = {}) =>
  useGetBoosterPackToken({
    query: { gcTime: 0, staleTime: isFresh ? 0 : Infinity, refetchOnMount: true },
  })
