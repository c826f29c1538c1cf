import { dehydrate, focusManager, hydrate, MutationObserver, onlineManager, QueryObserver } from '@tanstack/react-query'
import { AppStorage } from '@/base/storage/AppStorage'
import { setClock } from '@/base/time/clock'
import { wait } from '@/base/time/wait'
import { getGetUserBalanceQueryKey } from '@/store/api/account'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { getGetGamesV2InfiniteQueryKey } from '@/store/api/games'
import { createCache } from '@/store/inCache'
import { client, persistOptions, restoreCopy } from './queryClient'

afterEach(() => client.clear())

test('a write without a connection fails at once and is not sent later', async () => {
  onlineManager.setOnline(false)
  const send = jest.fn().mockRejectedValueOnce(new TypeError('Network request failed')).mockResolvedValue('started')
  const write = new MutationObserver(client, { mutationFn: send })
  await expect(write.mutate(undefined)).rejects.toThrow('Network')

  onlineManager.setOnline(true)
  await client.resumePausedMutations()
  expect(send).toHaveBeenCalledTimes(1)
})

test.each([
  { pages: 3, event: 'the player', manager: focusManager, times: 1 },
  { pages: 4, event: 'the player', manager: focusManager, times: 0 },
  { pages: 3, event: 'the connection', manager: onlineManager, times: 1 },
  { pages: 4, event: 'the connection', manager: onlineManager, times: 0 },
])('a list of $pages pages is read anew $times times when $event comes back', async ({ pages, manager, times }) => {
  client.mount()
  const queryFn = jest.fn(async () => ({ pages: [] }))
  client.setQueryData(['list'], { pages: Array(pages) })
  const stop = new QueryObserver(client, { queryKey: ['list'], queryFn, refetchOnMount: false }).subscribe(() => {})
  for (const isThere of [false, true])
    if (manager === focusManager) focusManager.setFocused(isThere)
    else onlineManager.setOnline(isThere)
  await wait(0)
  expect(queryFn).toHaveBeenCalledTimes(times)
  stop()
  client.unmount()
})

/** What the next start finds on the device. */
async function restart() {
  const { persister, dehydrateOptions } = persistOptions
  await persister.persistClient({ buster: '', timestamp: 0, clientState: dehydrate(client, dehydrateOptions) })
  const nextStart = createCache()
  hydrate(nextStart, (await persister.restoreClient())!.clientState)
  return nextStart
}

test('the copy on the device holds the first rows of games, as far as nobody moved along them', async () => {
  const page = { results: Array(12) }
  const lists = [[page], [page, page], [page], [{ results: Array(13) }], [page], [page]]
  const keys = lists.map((pages, index) => {
    const key = getGetGamesV2InfiniteQueryKey({ searchString: `${index}` })
    client.setQueryData(key, { pages, pageParams: [] })
    return key
  })

  const nextStart = await restart()
  expect(keys.map(key => !!nextStart.getQueryData(key))).toEqual([true, false, true, false, true, false])
})

test('the copy on the device keeps what was read before a refresh failed', async () => {
  const queryKey = ['Navigations', { locale: 'en' }]
  client.setQueryData(queryKey, 'menus')
  const refresh = client.fetchQuery({ queryKey, queryFn: () => Promise.reject({ code: 502 }) })
  await expect(refresh).rejects.toEqual({ code: 502 })

  const nextStart = await restart()
  expect(nextStart.getQueryState(queryKey)).toMatchObject({ data: 'menus', status: 'success' })
})

test('the copy on the device tells as much of what is missing as the answer did', async () => {
  const read = { settings: undefined, list: [{ end: undefined }] }
  const [settings, menus] = [getGetConfigurationSettingsQueryKey(), ['Navigations']]
  client.setQueryData(settings, read)
  client.setQueryData(menus, { items: [null] })

  const nextStart = await restart()
  expect(nextStart.getQueryData(settings)).toStrictEqual(read)
  expect(nextStart.getQueryData(menus)).toEqual({ items: [null] })
})

test('the copy on the device holds no page that was missing', async () => {
  const pages = { old: { items: [{ label: 'Old' }] }, new: { items: [] } }
  for (const [urlIdentifier, pageCollection] of Object.entries(pages))
    client.setQueryData(['Page', { urlIdentifier }], { pageCollection })

  const nextStart = await restart()
  expect(nextStart.getQueriesData({ queryKey: ['Page'] }).map(([, data]) => data)).toEqual([
    { pageCollection: pages.old },
  ])
})

test('a start reads the balance again, however lately it was read', async () => {
  const queryKey = getGetUserBalanceQueryKey({ useLocalLoyalty: true })
  client.setQueryData(queryKey, { grandTotal: 80 })

  const nextStart = await restart()
  expect(nextStart.getQueryData(queryKey)).toEqual({ grandTotal: 80 })
  expect(nextStart.getQueryCache().find({ queryKey })!.isStaleByTime(Infinity)).toBe(true)
})

test('what was read while the clock of the phone was ahead is shown at the start, and read again', async () => {
  const queryKey = ['Navigations', { locale: 'en' }]
  client.setQueryData(queryKey, 'menus', { updatedAt: Date.now() + 86_400_000 })

  const nextStart = await restart()
  expect(nextStart.getQueryData(queryKey)).toBe('menus')
  expect(nextStart.getQueryCache().find({ queryKey })!.isStaleByTime(Infinity)).toBe(true)
  // What is read while the copy is restored is newer.
  expect(nextStart.getQueryState(queryKey)!.dataUpdatedAt).toBeLessThan(Date.now())
})

test('what was read while the clock was ahead is read again once it has been set', () => {
  const keys = [['ahead'], ['on time']]
  keys.forEach((key, index) => client.setQueryData(key, 0, { updatedAt: Date.now() + (index ? 0 : 86_400_000) }))
  setClock(new Date(Date.now() + 60_000).toUTCString())
  setClock(new Date().toUTCString())
  expect(keys.map(key => client.getQueryState(key)!.isInvalidated)).toEqual([true, false])
})

test('the copy on the device is written only when something in it has changed', async () => {
  await restoreCopy()
  const write = jest.spyOn(AppStorage, 'setItem')
  const read = (queryKey: string[]) => client.fetchQuery({ queryKey, queryFn: async () => 'answer' })
  await read(['/gaming-sessions/active/state'])
  await wait(1100)
  expect(write).not.toHaveBeenCalled()

  await read(['Navigations'])
  await wait(1100)
  expect(write).toHaveBeenCalledTimes(1)
})
