import { onlineManager, type Query, QueryClient } from '@tanstack/react-query'
import { isAfterMaintenance, isInMaintenance } from '@/store/maintenance'
import { isOutage } from '@/store/outage'
import { tryLater } from './recovery'

/** A read without an answer for so long may hang on a line that has died, though the phone has a good one by now. */
const HANGING_MS = 15_000

/**
 * Repeats a read outside the app's cache; of a list whose next page was asked for, only that page. Until there is an
 * answer, the screen keeps what it shows.
 */
function askAside({ options, queryKey, state }: Query) {
  const aside = new QueryClient()
  const settings = { ...options, queryKey, initialData: state.data, gcTime: 0, retry: false }
  const twin = aside.getQueryCache().build(aside, settings)
  return twin.fetch(undefined, { meta: state.fetchMeta ?? undefined })
}

/** Whether a read has failed for want of an answer. In a maintenance the back end refuses whatever it is asked. */
const isUnanswered = (error: unknown) => isOutage(error) || isInMaintenance() || isAfterMaintenance()

/** Repeats the reads on screen that an outage has spoiled, or that hang. Those that must not run twice say so by `retry: false`. */
export function recoverReads(client: QueryClient) {
  const cache = client.getQueryCache()
  /** The requests that may still be answered, by their reads. */
  const patience = new WeakMap<Query, ReturnType<typeof setTimeout>>()
  const isHanging = (query: Query) => query.state.fetchStatus === 'fetching' && !patience.has(query)
  const isSpoiled = (query: Query) =>
    cache.get(query.queryHash) === query &&
    (query.state.status === 'error' || isHanging(query)) &&
    query.isActive() &&
    query.observers.every(({ options }) => options.retry !== false)

  /** Puts the answer in the place of a request that hangs. */
  function replace(query: Query, initialPromise: Promise<unknown>) {
    void query.cancel({ silent: true })
    return query.fetch(undefined, { initialPromise, meta: query.state.fetchMeta ?? undefined })
  }

  async function repeat(query: Query) {
    if (!isSpoiled(query)) return 'unwanted'
    const { state } = query
    try {
      const answer = askAside(query)
      // A refusal is an answer too.
      await answer.catch(error => {
        if (isUnanswered(error)) throw error
      })
      // The read may have begun anew since, even for another player.
      const isSame = query.state === state && isSpoiled(query)
      if (isSame && isHanging(query)) await replace(query, answer)
      else if (isSame) client.setQueryData(query.queryKey, await answer)
      return isSpoiled(query) ? 'unanswered' : 'answered'
    } catch (error) {
      return isUnanswered(error) ? 'unanswered' : 'answered'
    }
  }

  function loseHope(query: Query) {
    clearTimeout(patience.get(query))
    patience.delete(query)
    if (isHanging(query) && isSpoiled(query)) tryLater(query, () => repeat(query))
  }

  cache.subscribe(event => {
    if (event.type === 'removed' || event.query.state.fetchStatus === 'idle') clearTimeout(patience.get(event.query))
    if (event.type !== 'updated') return
    const { query, action } = event
    if (action.type === 'error' && isUnanswered(action.error) && isSpoiled(query)) tryLater(query, () => repeat(query))
    if (action.type !== 'fetch' && action.type !== 'continue') return
    clearTimeout(patience.get(query))
    patience.set(
      query,
      setTimeout(() => loseHope(query), HANGING_MS),
    )
  })
  // What was on its way when the connection went is lost.
  onlineManager.subscribe(isOnline => {
    if (isOnline) cache.findAll({ fetchStatus: 'fetching' }).forEach(loseHope)
  })
}
