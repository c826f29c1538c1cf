import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { config } from '@/brands/config'
import { useToasts } from '@/design-system/toasts/useToasts'
import { tellLoginEnd } from '@/login/loginEnd'
import { supportChat } from '@/platform/supportChat'
import { inCache } from '@/store/inCache'
import { useZendeskLimitsMessaging } from './useZendeskLimitsMessaging'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
Object.assign(config, { ZENDESK_LIMIT_REGISTRATION_CHANNEL_KEY_ANDROID: 'limits' })

const Stack = createNativeStackNavigator<{ Limits: undefined; Home: undefined }>()
const navigation = createNavigationContainerRef<{ Limits: undefined; Home: undefined }>()
const chat = jest.mocked(supportChat)
const player = { email: 'a@b@c', name: 'A', externalId: '42' }

const draw = jest.fn((_messaging: ReturnType<typeof useZendeskLimitsMessaging>) => null)
const Limits = () => draw(useZendeskLimitsMessaging())
const getMessaging = () => draw.mock.lastCall![0]

const openChat = () => act(async () => void getMessaging().openZendeskForExternalId(player))
const wait = (delayMs: number) => act(() => jest.advanceTimersByTimeAsync(delayMs))
const leave = () => act(async () => navigation.navigate('Home'))

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  chat.login.mockReset().mockResolvedValue()
  mockRequest.mockReset().mockResolvedValue({ token: 'token' })
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Limits" component={Limits} />
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  await wait(0)
})
afterEach(() => {
  jest.mocked(console.error).mockRestore()
  jest.useRealTimers()
})

test('a request opens the chat under an address of its own, and leaving signs the player out', async () => {
  expect(getMessaging().isInitializing).toBe(false)
  await openChat()
  expect(JSON.parse(mockRequest.mock.calls[0][1].body)).toEqual({ ...player, email: 'a+42@b@c' })
  expect(chat.openMessagingView).toHaveBeenCalledTimes(1)
  expect(getMessaging().hasBeenOpened).toBe(true)

  await openChat()
  expect(chat.logout).toHaveBeenCalledTimes(1)
  await leave()
  expect(chat.logout).toHaveBeenCalledTimes(2)
  expect(chat.reset).toHaveBeenCalledTimes(1)
  expect(getMessaging()).toMatchObject({ isInitializing: true, hasBeenOpened: false })
})

test('a sign-in without an answer fails after ten seconds, is undone if it still succeeds, and can be repeated', async () => {
  let succeed = () => {}
  chat.login.mockReturnValueOnce(new Promise(resolve => (succeed = resolve)))
  await openChat()
  await wait(9999)
  expect(getMessaging().isInitializing).toBe(true)
  await wait(1)
  expect(getMessaging().isInitializing).toBe(false)
  await act(async () => succeed())
  expect(chat.logout).toHaveBeenCalledTimes(1)
  await act(() => getMessaging().openCurrentlyLoggedInZendesk())
  expect(chat.openMessagingView).not.toHaveBeenCalled()

  await openChat()
  expect(chat.openMessagingView).toHaveBeenCalledTimes(1)
})

test.each([
  { leave, late: 'token', logins: 0, logouts: 0 },
  { leave, late: 'sign-in', logins: 1, logouts: 2 },
  // The screen stays, and offers the login.
  { leave: async () => tellLoginEnd(), late: 'token', logins: 0, logouts: 0 },
])('nobody stays signed in who has left before the $late arrives', async ({ leave, late, logins, logouts }) => {
  let arrive = () => {}
  const answer = new Promise<any>(resolve => (arrive = () => resolve({ token: 'token' })))
  if (late === 'token') mockRequest.mockReturnValue(answer)
  else chat.login.mockReturnValueOnce(answer)
  await openChat()
  await leave()
  await act(async () => arrive())
  expect(chat.login).toHaveBeenCalledTimes(logins)
  expect(chat.logout).toHaveBeenCalledTimes(logouts)
  expect(chat.openMessagingView).not.toHaveBeenCalled()
})

test('a chat that could not be prepared without a connection is ready once there is one', async () => {
  await leave()
  chat.initialize.mockRejectedValueOnce(new Error('offline'))
  await act(async () => navigation.goBack())
  await wait(4999)
  expect(getMessaging().isInitializing).toBe(true)
  await wait(1)
  expect(getMessaging().isInitializing).toBe(false)
})

test('a refused token shows one toast and signs nobody in', async () => {
  mockRequest.mockRejectedValue({})
  await openChat()
  expect(useToasts.getState().toasts).toMatchObject([{ id: 'OpenZendeskErrorToast', type: 'error' }])
  expect(chat.login).not.toHaveBeenCalled()
})
