import { useQueryClient } from '@tanstack/react-query'
import {
  getGetBoosterPackTokenQueryKey,
  useGetBoosterPackToken,
  useGetBoosterPackTokenHook,
} from '@/store/api/booster-packs'

/**
 * The token that the back end of booster packs and missions demands. Lists use `isFresh` to read it again on each
 * screen and whenever the app comes back. Animations use the token that is already there.
 */
export const useBoosterPackToken = ({ isFresh = false } = {}) =>
  useGetBoosterPackToken({
    query: { gcTime: 0, staleTime: isFresh ? 0 : Infinity, refetchOnMount: true },
  })

/** Reads the token if it has gone with the screen that kept it: what was begun there goes on after it has closed. */
export function useEnsureBoosterPackToken() {
  const client = useQueryClient()
  const readToken = useGetBoosterPackTokenHook()
  return () =>
    client.ensureQueryData({
      queryKey: getGetBoosterPackTokenQueryKey(),
      queryFn: () => readToken(),
      networkMode: 'always',
    })
}
