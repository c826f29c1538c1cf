import { QueryObserver } from '@tanstack/react-query'
import { createCache } from '@/store/inCache'
import type { UserNotification } from '@/store/operations/notifications'
import { markAsRead, NOTIFICATIONS_KEY } from './readState'

const list = [...NOTIFICATIONS_KEY, 'infinite', undefined]
const popups = [...NOTIFICATIONS_KEY, { pageSize: 10 }]
const page = (...ids: string[]) => ({
  notifications: ids.map(notificationId => ({ notificationId, isRead: false }) as UserNotification),
  paging: { totalItems: 3 },
})

const client = createCache()
const unread = () =>
  [list, popups].map(key => {
    const data = client.getQueryData<any>(key)
    return (data?.pages ?? (data ? [data] : []))
      .flatMap((page: any) => page.notifications)
      .filter((notification: UserNotification) => !notification.isRead)
      .map((notification: UserNotification) => notification.notificationId)
  })

beforeEach(() => {
  jest.useFakeTimers()
  client.clear()
  client.setQueryData(list, { pages: [page('a', 'b'), page('c')], pageParams: [0, 1] })
  client.setQueryData(popups, page('b', 'c'))
  // The count may come without a list.
  client.setQueryData([...NOTIFICATIONS_KEY, { pageSize: 0 }], { paging: { totalItems: 3 } })
})
afterEach(() => jest.useRealTimers())

test.each([
  [['b'], [['a', 'c'], ['c']]],
  [undefined, [[], []]],
])('marking %j shows in every list while the write runs', (ids, left) => {
  void markAsRead(client, ids, () => new Promise(() => {}))
  expect(unread()).toEqual(left)
})

test('a read under way does not bring the old state back', async () => {
  const late = client.fetchQuery({ queryKey: popups, queryFn: () => new Promise<any>(() => {}) }).catch(() => {})
  await markAsRead(client, ['b'], async () => {})
  await late
  expect(unread()).toEqual([['a', 'c'], ['c']])
})

test('an open list whose reading it breaks off is read again', async () => {
  const read = jest.fn(() => new Promise<any>(() => {}))
  const close = new QueryObserver(client, { queryKey: list, queryFn: read }).subscribe(() => {})
  await markAsRead(client, ['b'], async () => {})
  await jest.advanceTimersByTimeAsync(1000)
  expect(read).toHaveBeenCalledTimes(2)
  close()
})

test('a failed write leaves all unread', async () => {
  await markAsRead(client, undefined, () => Promise.reject(new Error('offline')))
  expect(unread()).toEqual([
    ['a', 'b', 'c'],
    ['b', 'c'],
  ])
})

test('a write that fails after the logout brings nothing back', async () => {
  await markAsRead(client, undefined, async () => {
    client.clear()
    throw new Error('logged out')
  })
  expect(unread()).toEqual([[], []])
})
