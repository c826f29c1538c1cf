import { useQuery } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { useToasts } from '@/design-system/toasts/useToasts'
import { createCache, inCache } from '@/store/inCache'
import { useFreshTerms } from './useFreshTerms'

const mockIsFocused = jest.fn(() => true)
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused() }))

const client = createCache()
let price = 60
const read = jest.fn(async () => price)
const refresh = () => client.invalidateQueries()

async function open() {
  jest.useFakeTimers()
  price = 60
  client.clear()
  read.mockClear()
  const { result } = renderHook(
    () => {
      const { data } = useQuery({ queryKey: ['price'], queryFn: read, staleTime: Infinity })
      return { data, ask: useFreshTerms(data, refresh) }
    },
    { wrapper: inCache(client) },
  )
  await act(() => jest.advanceTimersByTimeAsync(1000))
  return result
}

test('what a player looks at follows within a minute, and rests behind another screen', async () => {
  const form = await open()
  price = 300
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(form.current.data).toBe(300)

  mockIsFocused.mockReturnValue(false)
  await open()
  await act(() => jest.advanceTimersByTimeAsync(600_000))
  expect(read).toHaveBeenCalledTimes(1)
  mockIsFocused.mockReturnValue(true)
})

test.each([
  { now: 60, isSent: true, toasts: 0 },
  { now: 300, isSent: false, toasts: 1 },
])('what was offered for 60 and costs $now now is sent: $isSent', async ({ now, isSent, toasts }) => {
  useToasts.setState({ toasts: [] })
  const form = await open()
  price = now
  const asked = form.current.ask()
  for (let step = 0; step < 10; step++) await act(() => jest.advanceTimersByTimeAsync(10))
  expect(await asked).toBe(isSent)
  expect(form.current.data).toBe(now)
  expect(useToasts.getState().toasts).toHaveLength(toasts)
})
