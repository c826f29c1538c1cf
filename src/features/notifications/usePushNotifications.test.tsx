import { act, renderHook } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { useAuthStore } from '@/login/useAuthStore'
import type { PermissionStatus } from '@/platform/permissions'
import { push } from '@/platform/push'
import { pushPermission } from '@/platform/pushPermission'
import { inCache } from '@/store/inCache'
import { usePushNotifications } from './usePushNotifications'

const server = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response())
const getTokens = () => server.mock.calls.map(([, request]) => JSON.parse(request!.body as string).deviceToken)

let tellState: (state: AppStateStatus) => void
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  tellState = listener
  return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>
})
const setState = (state: AppStateStatus) =>
  act(async () => {
    AppState.currentState = state
    tellState(state)
  })
const setLoggedIn = (isLoggedIn: boolean) => act(async () => useAuthStore.getState().setIsLoggedIn(isLoggedIn))

async function start(status: PermissionStatus) {
  jest.mocked(pushPermission.check).mockResolvedValue(status)
  renderHook(usePushNotifications, { wrapper: inCache() })
  await setLoggedIn(true)
}

beforeEach(() => {
  AppState.currentState = 'active'
  useAuthStore.setState(useAuthStore.getInitialState())
  jest.clearAllMocks()
})

test.each([
  ['granted', ['token'], 0],
  ['blocked', [null], 0],
  ['unavailable', [null], 0],
] as const)('with the permission "%s" the device is registered with %j', async (status, tokens, questions) => {
  await start(status)
  expect(getTokens()).toEqual(tokens)
  expect(pushPermission.request).toHaveBeenCalledTimes(questions)
})

test('a player who refuses is asked again at the next login only', async () => {
  jest.mocked(pushPermission.request).mockResolvedValue('denied')
  await start('denied')
  await setState('background')
  await setState('active')
  expect(pushPermission.request).toHaveBeenCalledTimes(1)
  expect(getTokens()).toEqual([null, null])

  await setLoggedIn(false)
  await setLoggedIn(true)
  expect(pushPermission.request).toHaveBeenCalledTimes(2)
})

test('only messages with words are shown, and none without a player', async () => {
  await start('granted')
  const [receive] = jest.mocked(push.onMessage).mock.lastCall!
  receive({ data: { url: 'https://www.brand.example' } })
  expect(push.display).not.toHaveBeenCalled()
  receive({ notification: { title: 'Hello' } })
  expect(push.display).toHaveBeenCalledTimes(1)

  await setLoggedIn(false)
  receive({ notification: { title: 'Robin, €500.00 is on its way' } })
  expect(push.display).toHaveBeenCalledTimes(1)
})
