import type { Query, QueryCache, QueryClient } from '@tanstack/react-query'
import { useCached } from '@/core/reading/useCached'

/** Games and their groups; not those that the player has played last, which also stand above the rows. */
const rowPath = /^\/v2\/games(\/(categories|studios|themes))?$/

const hasFailed = ({ state }: Query) => state.status === 'error' && state.data === undefined

const findRowReads = (cache: QueryCache) =>
  cache.findAll({ type: 'active', predicate: ({ queryKey }) => queryKey.some(isRowPath) })

export const hasRowFailed = (client: QueryClient) => findRowReads(client.getQueryCache()).some(hasFailed)

/** Whether no row could be read. Rows without an answer take no room, so the page would be blank. */
export const useHaveAllRowsFailed = () =>
  useCached(cache => {
    const reads = findRowReads(cache)
    return reads.length > 0 && reads.every(hasFailed)
  })

const isRowPath = (part: unknown) => typeof part === 'string' && rowPath.test(part)
