import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useAuthStore } from '@/login/useAuthStore'
import { showAlert } from '@/platform/alert'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { createCache, inCache } from '@/store/inCache'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import { usePlayGame } from './usePlayGame'

const mockAuthorize = jest.fn()
const mockRequest = jest.fn()
jest.mock('@/core/session/login-page/useAuth0Authorize', () => ({
  useAuth0Authorize: () => ({ authorize: mockAuthorize }),
}))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const refused: AuthenticatedStartup = {
  allowedGames: { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['EmailNotVerified', 'IdentityNotVerified'] },
}
const client = createCache()
const wrapper = inCache(client)
const play = jest.fn()

beforeEach(() => {
  client.clear()
  play.mockReset()
  useToasts.setState({ toasts: [] })
  useAuthStore.getState().setIsLoggedIn(false)
  mockRequest.mockReset().mockReturnValue(new Promise(() => {}))
  mockAuthorize.mockReset().mockImplementation((_request, { onSuccess }) => {
    useAuthStore.getState().setIsLoggedIn(true)
    onSuccess()
  })
})

test('a refused player reads all reasons, in one toast however often the game is pressed, until they are gone', async () => {
  useAuthStore.getState().setIsLoggedIn(true)
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), refused)
  const useLobby = () => ({ startup: useAuthenticatedStartup(), ...usePlayGame() })
  const { result } = renderHook(useLobby, { wrapper })
  mockRequest.mockResolvedValue({ allowedGames: { isAllowedToPlay: true } })
  result.current.playGame(play)
  result.current.playDemo(play)

  expect(play).not.toHaveBeenCalled()
  expect(useToasts.getState().toasts.map(({ description }) => description)).toEqual([
    'You are not allowed to play real money games because your e-mail address has not been verified and your identity has not been verified.',
  ])
  expect(useToasts.getState().toasts[0]?.action?.label).toBe('Verify your e-mail address')
  await waitFor(() => expect(result.current.startup?.allowedGames?.isAllowedToPlay).toBe(true))
  result.current.playGame(play)
  expect(play).toHaveBeenCalled()
})

test('a visitor who cancels the sign-in stays where he was', async () => {
  jest.mocked(showAlert).mockResolvedValueOnce('cancel')
  const { result } = renderHook(() => usePlayGame(), { wrapper })
  await act(async () => result.current.playGame(play))
  expect(showAlert).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'You need to be signed in to play real money games.' }),
  )
  expect(mockAuthorize).not.toHaveBeenCalled()
  expect(play).not.toHaveBeenCalled()
})

test.each([
  { answer: 'permission', startup: () => Promise.resolve({}), plays: true },
  { answer: 'refusal', startup: () => Promise.resolve(refused), plays: false },
  { answer: 'failure', startup: () => Promise.reject(new Error('503')), plays: true },
  { answer: 'silence', startup: () => new Promise(() => {}), plays: true },
])('after the sign-in the permission is read: $answer', async ({ startup, plays }) => {
  jest.useFakeTimers()
  jest.mocked(showAlert).mockResolvedValueOnce('signIn')
  mockRequest.mockImplementation(path => (path === '/authentication/startup' ? startup() : new Promise(() => {})))
  const { result } = renderHook(() => usePlayGame(), { wrapper })
  await act(async () => result.current.playGame(play))
  await act(() => jest.advanceTimersByTimeAsync(5000))

  await waitFor(() => expect(play.mock.calls).toEqual(plays ? [[{ mode: 'play' }]] : []))
  expect(useToasts.getState().toasts).toHaveLength(plays ? 0 : 1)
  jest.useRealTimers()
})
