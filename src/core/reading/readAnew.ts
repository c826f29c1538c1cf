import type { Query, QueryClient } from '@tanstack/react-query'
import { waitAtMost } from '@/base/time/waitAtMost'

/** So long a screen waits for the reads that others show too. */
const PATIENCE_MS = 10_000

/** A launch that is under way on another screen goes on. */
const isRepeatable = ({ options }: Query) => options.retry !== false

/** Forgets what no screen shows and reads the rest again, so that a screen that broke finds none of its old answers. */
export function readAnew(client: QueryClient) {
  client.removeQueries({ type: 'inactive' })
  return waitAtMost(PATIENCE_MS, client.refetchQueries({ type: 'active', predicate: isRepeatable }))
}
