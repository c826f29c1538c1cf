import { useGameJackpotsStore } from './useGameJackpotsStore'

const { getState } = useGameJackpotsStore
const fetchJackpots = jest.fn()
const listIds = (from: number, length: number) => Array.from({ length }, (_, index) => from + index)
const request = (ids: number[]) => ids.forEach(id => getState().requestJackpot(id))
const getValues = (...ids: number[]) => ids.map(id => getState().jackpots[id]?.value)
const getReads = () => fetchJackpots.mock.calls.map(([{ gameIds }]) => gameIds)

beforeEach(() => {
  jest.useFakeTimers()
  fetchJackpots.mockReset()
  fetchJackpots.mockImplementation(async ({ gameIds }) => gameIds.map((gameId: number) => ({ gameId, amount: gameId })))
  useGameJackpotsStore.setState({ jackpots: {} })
  getState().setFetchFn(fetchJackpots)
})

test('cards that appear within a second share one read of at most 100 games a request', async () => {
  request(listIds(1, 150))
  await jest.advanceTimersByTimeAsync(999)
  request(listIds(151, 100))
  expect(fetchJackpots).not.toHaveBeenCalled()

  await jest.advanceTimersByTimeAsync(1)
  expect(getReads()).toEqual([listIds(1, 100), listIds(101, 100), listIds(201, 50)])
  expect(getValues(1, 250)).toEqual([1, 250])
})

test.each([
  { age: 60_000, isAskedAgain: true, isRead: false },
  { age: 100_000, isAskedAgain: true, isRead: false },
  { age: 100_001, isAskedAgain: true, isRead: true },
  { age: 200_000, isAskedAgain: false, isRead: false },
])(
  'an amount of $age ms, asked for again: $isAskedAgain, is read again: $isRead',
  async ({ age, isAskedAgain, isRead }) => {
    request([7])
    await jest.advanceTimersByTimeAsync(age)
    fetchJackpots.mockClear()
    request(isAskedAgain ? [7, 8] : [8])
    await jest.advanceTimersByTimeAsync(1000)
    expect(getReads()).toEqual([isRead ? [7, 8] : [8]])
  },
)

test('a failed request changes no amount and leaves its games due; a game missing from the answer has none', async () => {
  request(listIds(1, 101))
  fetchJackpots.mockResolvedValueOnce([{ gameId: 1, amount: 5 }]).mockRejectedValueOnce(new Error('offline'))
  await jest.advanceTimersByTimeAsync(1000)
  expect(getValues(1, 101)).toEqual([null, null])

  fetchJackpots.mockResolvedValueOnce([{ gameId: 1, amount: 5 }]).mockResolvedValueOnce([])
  request([1])
  await jest.advanceTimersByTimeAsync(1000)
  expect(getValues(1, 101)).toEqual([5, null])
})

test('games asked for before the app can read them come with the next read', async () => {
  getState().setFetchFn(undefined as never)
  request([1])
  await jest.advanceTimersByTimeAsync(1000)
  getState().setFetchFn(fetchJackpots)
  request([2])
  await jest.advanceTimersByTimeAsync(1000)
  expect(getReads()).toEqual([[1, 2]])
})
