import { useGetAuthenticatedStartup } from '@/store/api/authentication'
import type { ReadOptions } from '@/store/family'
import type { AuthenticatedStartup } from '@/store/records/authentication'

/** Who is logged in and what this player may do. */
export const useAuthenticatedStartup = (options?: ReadOptions<AuthenticatedStartup>['query']) =>
  useGetAuthenticatedStartup({ query: { staleTime: 100_000, ...options } }).data
