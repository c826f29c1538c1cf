import { notifyManager, type Query, type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

/** Games and their groups; not those that the player has played last, which also stand above the rows. */
const rowPath = /^\/v2\/games(\/(categories|studios|themes))?$/

const hasFailed = ({ state }: Query) => state.status === 'error' && state.data === undefined

const findRowReads = (client: QueryClient) =>
  client.getQueryCache().findAll({ type: 'active', predicate: ({ queryKey }) => queryKey.some(isRowPath) })

export const hasRowFailed = (client: QueryClient) => findRowReads(client).some(hasFailed)

/** Whether no row could be read. Rows without an answer take no room, so the page would be blank. */
export function useHaveAllRowsFailed() {
  const client = useQueryClient()

  function haveAllFailed() {
    const reads = findRowReads(client)
    return reads.length > 0 && reads.every(hasFailed)
  }
  return useSyncExternalStore(
    listener => client.getQueryCache().subscribe(notifyManager.batchCalls(listener)),
    haveAllFailed,
  )
}

const isRowPath = (part: unknown) => typeof part === 'string' && rowPath.test(part)
