import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister'
import { type Query, QueryClient } from '@tanstack/react-query'
import type { PersistQueryClientOptions } from '@tanstack/react-query-persist-client'
import { getGetUserBalanceQueryKey } from '@/store/api/account'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { getGetRecentGamesV2QueryKey } from '@/store/api/favourite-and-recent-games'
import { getGetLoyaltyStatusQueryKey } from '@/store/api/loyalty'
import { version } from '@/store/version'
import { AppStorage } from './base/AppStorage'

const day = 24 * 60 * 60 * 1000
/** How old a stored copy may be when the app starts with it. */
export const MAX_AGE = 7 * day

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

export const isPersisted = ({ queryKey, state }: Pick<Query, 'queryKey' | 'state'>) =>
  state.status === 'success' && persistedRoots.includes(queryKey[0] as string)

export const client = new QueryClient({
  defaultOptions: {
    queries: {
      // The back end's refusals are plain records and final; only a lost connection is worth another try.
      retry: (failures, error) => failures < 2 && error instanceof Error,
      refetchOnWindowFocus: false,
    },
  },
})
// A launch or payment that lost its connection may have gone through.
client.setQueryDefaults(['POST'], { retry: false })
for (const root of persistedRoots) client.setQueryDefaults([root], { gcTime: MAX_AGE })

export const persister = createAsyncStoragePersister({ storage: AppStorage, key: 'query-cache' })

export const persistOptions: Omit<PersistQueryClientOptions, 'queryClient'> = {
  persister,
  maxAge: MAX_AGE,
  buster: version,
  dehydrateOptions: { shouldDehydrateQuery: isPersisted },
}
