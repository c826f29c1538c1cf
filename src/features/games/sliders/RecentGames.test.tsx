import { act, render, screen } from '@testing-library/react-native'
import { createCache, inCache } from '@/store/inCache'
import { Outage } from '@/store/outage'
import { RecentGames } from './RecentGames'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

test.each([
  { failure: 'a refusal', error: { code: 400 }, isShown: false },
  { failure: 'a refusal without a body', error: '', isShown: false },
  { failure: 'an outage', error: new Outage({ code: 502 }), isShown: true },
])('after $failure the row is there: $isShown, also while it is read again', async ({ error, isShown }) => {
  const client = createCache()
  mockRequest.mockRejectedValueOnce(error).mockReturnValue(new Promise(() => {}))
  render(<RecentGames />, { wrapper: inCache(client) })
  expect(screen.toJSON()).not.toBeNull()
  await act(async () => {})
  expect(screen.toJSON() !== null).toBe(isShown)
  await act(async () => void client.refetchQueries())
  expect(screen.toJSON() !== null).toBe(isShown)
})
