import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister'
import {
  type InfiniteData,
  type Query,
  type QueryCacheNotifyEvent,
  QueryClient,
  type QueryKey,
} from '@tanstack/react-query'
import {
  type PersistedClient,
  persistQueryClientRestore,
  persistQueryClientSave,
} from '@tanstack/react-query-persist-client'
import type { ResultOf } from 'gql.tada'
import { AppStorage } from '@/base/storage/AppStorage'
import { onClockSet } from '@/base/time/clock'
import { version } from '@/base/version'
import { getGetUserBalanceQueryKey } from '@/store/api/account'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { getGetRecentGamesV2QueryKey } from '@/store/api/favourite-and-recent-games'
import { getGetGamesV2InfiniteQueryKey } from '@/store/api/games'
import { getGetLoyaltyStatusQueryKey } from '@/store/api/loyalty'
import { toNothing, toNulls } from '@/store/helpers/nothing'
import type { GamesPage } from '@/store/operations/games'
import { isOutage, Outage } from '@/store/outage'
import type { PageDocument } from './contentful/documents/pages'
import { isLongList } from './reading/paging'
import { recoverReads } from './reading/recoverReads'

const day = 24 * 60 * 60 * 1000
/** How old a stored copy may be when the app starts with it. */
export const MAX_AGE = 7 * day

/** The name under which the device keeps what was read. */
export const STORED_COPY = 'query-cache'

/** What the first screens need: a start draws from these before the network answers. */
const persistedRoots = [
  'Page',
  'Navigations',
  'Configuration',
  ...[
    getGetConfigurationSettingsQueryKey(),
    getGetRecentGamesV2QueryKey(),
    getGetUserBalanceQueryKey(),
    getGetLoyaltyStatusQueryKey(),
  ].map(key => key[0] as string),
]

/** Money and points change elsewhere too: a start shows them at once, and reads them again however young they are. */
const purses: unknown[] = [getGetUserBalanceQueryKey()[0], getGetLoyaltyStatusQueryKey()[0]]

/** Rows of games that fill a phone's first screen. */
const KEPT_ROWS = 3
/** Longer lists belong to other screens, and writing thousands of games would hold up the app. */
const LONGEST_ROW = 12
const [infinite, gamesPath] = getGetGamesV2InfiniteQueryKey()

/** Whether a read is a row of games that nobody has scrolled yet. The rows that the lobby shows first come first. */
function isRowOfGames({ queryKey, state }: Pick<Query, 'queryKey' | 'state'>) {
  if (queryKey[0] !== infinite || queryKey[1] !== gamesPath) return false
  const { pages = [] } = (state.data ?? {}) as Partial<InfiniteData<GamesPage>>
  return pages.length === 1 && (pages[0]!.results?.length ?? 0) <= LONGEST_ROW
}

/** Whether a row of games comes after those that are kept. */
const isLaterRow = <Read extends Pick<Query, 'queryKey' | 'state'>>(read: Read, reads: readonly Read[]) =>
  isRowOfGames(read) && reads.filter(isRowOfGames).indexOf(read) >= KEPT_ROWS

/** Whether a page was missing. This answer is not stored, as the page may exist by the next start. */
const isMissingPage = ({ queryKey, state }: Query) =>
  queryKey[0] === 'Page' && !(state.data as ResultOf<typeof PageDocument>).pageCollection?.items.length

const isPersisted = (query: Query) =>
  (query.state.data !== undefined && persistedRoots.includes(query.queryKey[0] as string) && !isMissingPage(query)) ||
  isRowOfGames(query)

/** Whether a read comes from the back end. Only in its answers do null and undefined mean the same. */
const isAnswer = ([first, second]: QueryKey) => String(first === infinite ? second : first).startsWith('/')

/** Stores every read as successful: its data is still good, even if a later refresh has failed. */
function serialize({ clientState: { queries, ...rest }, ...copy }: PersistedClient) {
  const kept = queries
    .filter(query => !isLaterRow(query, queries))
    .map(({ state, ...query }) => {
      const isInvalidated = state.isInvalidated || purses.includes(query.queryKey[0])
      const data = isAnswer(query.queryKey) ? toNulls(state.data) : state.data
      const good = { data, isInvalidated, status: 'success', error: null, fetchFailureReason: null }
      return { ...query, state: { ...state, ...good } }
    })
  return JSON.stringify({ ...copy, clientState: { ...rest, queries: kept } })
}

function deserialize(text: string): PersistedClient {
  const copy: PersistedClient = JSON.parse(text)
  for (const { queryKey, state } of copy.clientState.queries) {
    if (isAnswer(queryKey)) toNothing(state.data)
    // The phone's clock was ahead when this was read. It would pass for fresh until that date.
    if (state.dataUpdatedAt > Date.now()) Object.assign(state, { dataUpdatedAt: 1, isInvalidated: true })
  }
  return copy
}

export const client = new QueryClient({
  defaultOptions: {
    queries: {
      // Refusals are final, and reads without an answer have been repeated already; only a lost connection is worth another try.
      retry: (failures, error) => failures < 2 && isOutage(error) && !(error instanceof Outage),
      // What the player comes back to may have changed. A long list would read all its pages anew.
      refetchOnWindowFocus: ({ state }) => !isLongList(state.data),
      // Reads that fail at once without a connection don't come back with it either.
      refetchOnReconnect: ({ state, options }) => options.networkMode !== 'always' && !isLongList(state.data),
    },
    // Without a connection a write fails at once. Kept until there is one, it would come when nobody wants it any more.
    mutations: { networkMode: 'always' },
  },
})
// A launch or payment that lost its connection may have gone through.
client.setQueryDefaults(['POST'], { retry: false })
for (const root of persistedRoots) client.setQueryDefaults([root], { gcTime: MAX_AGE })
recoverReads(client)
// What was read while the phone's clock was ahead would pass for fresh until that date. A launch must not run twice.
onClockSet(
  () =>
    void client.invalidateQueries({
      predicate: ({ state, options }) => state.dataUpdatedAt > Date.now() && options.retry !== false,
    }),
)

export const persistOptions = {
  queryClient: client,
  persister: createAsyncStoragePersister({ storage: AppStorage, key: STORED_COPY, serialize, deserialize }),
  maxAge: MAX_AGE,
  buster: version,
  dehydrateOptions: { shouldDehydrateQuery: isPersisted },
}

export const saveCopy = () => persistQueryClientSave(persistOptions)

/**
 * Whether an event changes what the copy holds. Writing the copy holds up a cheap phone for several frames, and some
 * reads that are not in it run every second.
 */
function changesCopy(event: QueryCacheNotifyEvent) {
  const { type, query } = event
  if (type !== 'removed' && !(type === 'updated' && ['success', 'invalidate'].includes(event.action.type))) return false
  if (isRowOfGames(query)) return !isLaterRow(query, client.getQueryCache().getAll())
  return persistedRoots.includes(query.queryKey[0])
}

/** Brings back what was read before; from then on the copy follows what is read. */
export async function restoreCopy() {
  // A damaged copy is thrown away.
  await persistQueryClientRestore(persistOptions).catch(() => undefined)
  client.getQueryCache().subscribe(event => {
    if (changesCopy(event)) void saveCopy()
  })
}
