import { type Query, QueryClient } from '@tanstack/react-query'
import { isAfterMaintenance, isInMaintenance } from '@/store/maintenance'
import { isOutage } from '@/store/outage'
import { tryLater } from './recovery'

/** Repeats a read outside the app's cache. Until there is an answer, the screen keeps what it shows. */
const askAside = ({ options, queryKey, state }: Query) =>
  new QueryClient().fetchQuery({
    ...options,
    queryKey,
    initialData: state.data,
    staleTime: 0,
    gcTime: 0,
    retry: false,
  })

/** Whether a read has failed for want of an answer. In a maintenance the back end refuses whatever it is asked. */
const isUnanswered = (error: unknown) => isOutage(error) || isInMaintenance() || isAfterMaintenance()

/** Repeats the reads on screen that an outage has spoiled. Those that must not run twice say so by `retry: false`. */
export function recoverReads(client: QueryClient) {
  const cache = client.getQueryCache()
  const isSpoiled = (query: Query) =>
    cache.get(query.queryHash) === query &&
    query.state.status === 'error' &&
    query.isActive() &&
    query.observers.every(({ options }) => options.retry !== false)

  async function repeat(query: Query) {
    if (!isSpoiled(query)) return 'unwanted'
    const { state } = query
    const meta = state.fetchMeta
    try {
      if (meta?.fetchMore) {
        // The next page of a list, which shows the others meanwhile.
        await query.fetch(undefined, { meta })
      } else {
        const data = await askAside(query)
        // The read may have begun anew since, even for another player.
        if (query.state === state && isSpoiled(query)) client.setQueryData(query.queryKey, data)
      }
      return isSpoiled(query) ? 'unanswered' : 'answered'
    } catch (error) {
      return isUnanswered(error) ? 'unanswered' : 'answered'
    }
  }

  cache.subscribe(event => {
    if (event.type !== 'updated' || event.action.type !== 'error') return
    const { query } = event
    if (isUnanswered(event.action.error) && isSpoiled(query)) tryLater(query, () => repeat(query))
  })
}
