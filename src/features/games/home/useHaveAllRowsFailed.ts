import { notifyManager, useQueryClient } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

/** Games and their groups; not those that the player has played last, which also stand above the rows. */
const rowPath = /^\/v2\/games(\/(categories|studios|themes))?$/

/** A row without an answer takes no room. Without any answer at all the page would be blank. */
export function useHaveAllRowsFailed() {
  const cache = useQueryClient().getQueryCache()

  function haveAllFailed() {
    const reads = cache.findAll({ type: 'active', predicate: ({ queryKey }) => queryKey.some(isRowPath) })
    return reads.length > 0 && reads.every(({ state }) => state.status === 'error' && state.data === undefined)
  }
  return useSyncExternalStore(listener => cache.subscribe(notifyManager.batchCalls(listener)), haveAllFailed)
}

const isRowPath = (part: unknown) => typeof part === 'string' && rowPath.test(part)
