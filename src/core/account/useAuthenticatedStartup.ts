import { useGetAuthenticatedStartup } from '@/store/api/authentication'
import type { ReadOptions } from '@/store/family'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import { findBreak } from './isBarredFromPlay'

type Options = ReadOptions<AuthenticatedStartup>['query']

/**
 * For what sells or invites: a break may have begun on another device, so it relies on no older permission. The next one is
 * there before the last has grown old.
 */
export const FRESH_PERMISSION = { staleTime: 60_000, refetchInterval: 50_000 }

/** The whole read, for callers that wait for it or report its failure. */
export const useAuthenticatedStartupRead = (options?: Options) =>
  useGetAuthenticatedStartup({ query: { staleTime: 100_000, ...options } })

/** Who is logged in and what this player may do. */
export const useAuthenticatedStartup = (options?: Options) => useAuthenticatedStartupRead(options).data

/** Whether the player is on a break, which may have begun on another device. */
export const useIsOnBreak = () => !!findBreak(useAuthenticatedStartup(FRESH_PERMISSION)?.allowedGames)
