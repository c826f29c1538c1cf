import {
  focusManager,
  InfiniteQueryObserver,
  onlineManager,
  QueryClient,
  QueryObserver,
  type QueryObserverOptions,
} from '@tanstack/react-query'
import { useAuthStore } from '@/login/useAuthStore'
import { Outage } from '@/store/outage'
import { recoverReads } from './recoverReads'

const client = new QueryClient({ defaultOptions: { queries: { retry: () => false } } })
recoverReads(client)

/** A read on screen. */
function watch(queryFn: () => Promise<unknown>, options: Partial<QueryObserverOptions> = {}) {
  const observer = new QueryObserver(client, { queryKey: [Math.random()], queryFn, ...options })
  const states: string[] = []
  const stop = observer.subscribe(({ status }) => states.push(status))
  return { observer, states, stop }
}
const failTimes = (times: number, error: unknown = new Outage('')) => {
  const send = jest.fn().mockResolvedValue('games')
  for (let time = 0; time < times; time++) send.mockRejectedValueOnce(error)
  return send
}
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)

beforeEach(() => jest.useFakeTimers())
afterEach(async () => {
  client.clear()
  await pass(120)
  jest.useRealTimers()
})

test('a read that an outage has spoiled comes by itself, with growing pauses, and its error stays until then', async () => {
  const send = failTimes(4)
  const { observer, states, stop } = watch(send)
  const seconds: number[] = []
  for (let second = 0, count = 0; second < 60; second++) {
    await pass(1)
    if (send.mock.calls.length > count) seconds.push(second)
    count = send.mock.calls.length
  }
  expect(seconds).toEqual([0, 1, 5, 13, 29])
  expect(states).toEqual(['pending', 'error', 'success'])
  expect(observer.getCurrentResult().data).toBe('games')
  stop()
})

test('in an outage one read asks for all; with its answer the others follow', async () => {
  const [first, second] = [failTimes(2), failTimes(1)]
  const stops = [watch(first).stop, watch(second).stop]
  await pass(3)
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([2, 1])
  await pass(4)
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([3, 2])
  stops.forEach(stop => stop())
})

test.each([
  { title: 'a refusal', error: { type: 'Refused' } },
  { title: 'a launch', options: { retry: false } },
  { title: 'a read that nobody looks at any more', isLeft: true },
])('$title is not repeated', async ({ error, options, isLeft }) => {
  const send = failTimes(1, error)
  const { stop } = watch(send, options)
  await pass(1)
  if (isLeft) stop()
  await pass(60)
  expect(send).toHaveBeenCalledTimes(1)
  stop()
})

test.each([
  { title: 'a hidden app', set: (isThere: boolean) => focusManager.setFocused(isThere) },
  { title: 'a phone without a connection', set: (isThere: boolean) => onlineManager.setOnline(isThere) },
  {
    title: 'an app during maintenance',
    set: (isThere: boolean) => useAuthStore.getState().setPrecondition(isThere ? undefined : 'Maintenance'),
  },
])('$title asks nothing, and goes on as soon as that is over', async ({ set }) => {
  const send = failTimes(1)
  const { stop } = watch(send, { refetchOnReconnect: false, refetchOnWindowFocus: false })
  await pass(1)
  set(false)
  await pass(300)
  expect(send).toHaveBeenCalledTimes(1)
  set(true)
  await pass(1)
  expect(send).toHaveBeenCalledTimes(2)
  stop()
})

test('the next page of a list comes too, and only that is read', async () => {
  const send = jest.fn(async ({ pageParam }: { pageParam: unknown }) => pageParam)
  const observer = new InfiniteQueryObserver(client, {
    queryKey: ['list'],
    queryFn: send,
    initialPageParam: 0,
    getNextPageParam: (_page, pages) => pages.length,
  })
  const stop = observer.subscribe(() => {})
  await pass(1)
  send.mockRejectedValueOnce(new Outage(''))
  void observer.fetchNextPage()
  await pass(5)
  expect(observer.getCurrentResult().data?.pages).toEqual([0, 1])
  expect(send.mock.calls.map(([{ pageParam }]) => pageParam)).toEqual([0, 1, 1])
  stop()
})

test.each([
  { event: 'after a while', seconds: 18 },
  { event: 'when the connection is back', seconds: 4, isCut: true },
])('a read that hangs on a dead line is asked again $event, and once', async ({ seconds, isCut }) => {
  const send = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue('games')
  const { observer, states, stop } = watch(send, { refetchOnReconnect: false })
  if (isCut) for (const isThere of [false, true]) onlineManager.setOnline(isThere)
  await pass(seconds)
  expect(observer.getCurrentResult()).toMatchObject({ data: 'games', fetchStatus: 'idle' })
  await pass(120)
  expect(send).toHaveBeenCalledTimes(2)
  expect(states).not.toContain('error')
  stop()
})

test('who waits on a dead line for what the back end refuses soon hears so', async () => {
  const refusal = { type: 'Refused' }
  const send = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockRejectedValue(refusal)
  const { observer, stop } = watch(send)
  await pass(18)
  expect(observer.getCurrentResult()).toMatchObject({ error: refusal, fetchStatus: 'idle' })
  await pass(120)
  expect(send).toHaveBeenCalledTimes(2)
  stop()
})

test('a slow answer counts although the read was asked again', async () => {
  let answer = (_: string) => {}
  const send = jest
    .fn()
    .mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
    .mockReturnValue(new Promise(() => {}))
  const { observer, stop } = watch(send)
  await pass(20)
  expect(send).toHaveBeenCalledTimes(2)
  answer('games')
  await pass(120)
  expect(observer.getCurrentResult()).toMatchObject({ data: 'games', fetchStatus: 'idle' })
  expect(send).toHaveBeenCalledTimes(2)
  stop()
})

test('so does a slow next page of a list', async () => {
  const send = jest.fn(async ({ pageParam }: { pageParam: unknown }) => pageParam)
  const observer = new InfiniteQueryObserver(client, {
    queryKey: ['slow list'],
    queryFn: send,
    initialPageParam: 0,
    getNextPageParam: (_page, pages) => pages.length,
  })
  const stop = observer.subscribe(() => {})
  await pass(1)
  send.mockReturnValueOnce(new Promise(resolve => setTimeout(resolve, 20_000, 1)))
  send.mockReturnValue(new Promise(() => {}))
  void observer.fetchNextPage()
  await pass(21)
  expect(observer.getCurrentResult()).toMatchObject({ data: { pages: [0, 1] }, fetchStatus: 'idle' })
  expect(send.mock.calls.map(([{ pageParam }]) => pageParam)).toEqual([0, 1, 1])
  stop()
})

test("a late answer to one player's read is not shown to the next", async () => {
  let answer = (_: string) => {}
  const send = failTimes(1).mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  const { observer, stop } = watch(send)
  await pass(3)
  observer.getCurrentQuery().reset()
  send.mockRejectedValueOnce(new Outage(''))
  await observer.refetch()
  answer('the balance of the first')
  await pass(1)
  expect(observer.getCurrentResult().data).toBeUndefined()
  await pass(60)
  expect(observer.getCurrentResult().data).toBe('games')
  stop()
})
