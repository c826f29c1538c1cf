import { notifyManager, type QueryCache, useQueryClient } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

/** What is found in the cache of reads, as it is by now. The screen is drawn anew when another value is found. */
export function useCached<Value>(find: (cache: QueryCache) => Value) {
  const cache = useQueryClient().getQueryCache()
  // A read that starts while a screen is being drawn must not change it in the middle.
  const subscribe = (onChange: () => void) => cache.subscribe(notifyManager.batchCalls(onChange))
  return useSyncExternalStore(subscribe, () => find(cache))
}
