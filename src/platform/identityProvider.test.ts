import { AppState, type AppStateStatus, TurboModuleRegistry } from 'react-native'

const mockNative = {
  hasValidAuth0InstanceWithConfiguration: async () => false,
  initializeAuth0WithConfiguration: jest.fn(async () => true),
  getBundleIdentifier: async () => 'com.example.casino',
  getCredentials: jest.fn(),
  webAuth: jest.fn(),
  resumeWebAuthSession: jest.fn(),
}
jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValueOnce(mockNative as never)
const { identityProvider } = jest.requireActual<typeof import('./identityProvider')>('./identityProvider')

beforeEach(() => void (AppState.currentState = 'active'))

/** A failure as the library's Android part rejects with it. */
const createFailure = (code: string, message = '') => Object.assign(new Error(message), { code })

test.each([
  { failure: 'NO_CREDENTIALS', status: 0, login: 'over' },
  { failure: 'RENEW_FAILED', status: 0, login: 'over' },
  { failure: 'NO_NETWORK', status: 0, login: 'kept' },
  // A blocked player, and an outage.
  { failure: 'API_ERROR', status: 400, login: 'over' },
  { failure: 'API_ERROR', status: 429, login: 'kept' },
  { failure: 'API_ERROR', status: 503, login: 'kept' },
  { failure: 'API_ERROR', status: 200, text: '<html>', login: 'kept' },
])(
  'after $failure from a provider that answers $status the login is $login',
  async ({ failure, status, text = '{}', login }) => {
    const json = async () => JSON.parse(text)
    jest.spyOn(global, 'fetch').mockResolvedValue({ status, json } as Response)
    mockNative.getCredentials.mockRejectedValueOnce(createFailure(failure))
    const outcome = await identityProvider.getCredentials({}).then(
      credentials => credentials ?? 'over',
      () => 'kept',
    )
    expect(outcome).toBe(login)
  },
)

test('a provider that never answers holds up no request for good', async () => {
  jest.useFakeTimers()
  jest.spyOn(global, 'fetch').mockReturnValue(new Promise(() => {}))
  mockNative.getCredentials.mockRejectedValueOnce(createFailure('API_ERROR'))
  const failure = identityProvider.getCredentials({}).catch(error => error.type)
  await jest.advanceTimersByTimeAsync(10_000)
  await expect(failure).resolves.toBe('API_ERROR')
  jest.useRealTimers()
})

test.each<{ state: AppStateStatus }>([
  { state: 'active' },
  // A pressed link begins the login, and brings the app to the front.
  { state: 'background' },
])("a login of an app that is $state ends when the player leaves the browser by the app's icon", async ({ state }) => {
  jest.useFakeTimers()
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} })
  const tell = (next: AppStateStatus) => (listen.mock.lastCall![1] as (state: AppStateStatus) => void)(next)
  mockNative.webAuth.mockReturnValueOnce(new Promise(() => {}))
  AppState.currentState = state
  const end = jest.fn()
  void identityProvider.authorize!({ scope: 'openid', audience: '', parameters: {} }).then(end)
  if (state !== 'active') tell('active')
  await jest.advanceTimersByTimeAsync(60_000)
  expect(end).not.toHaveBeenCalled()
  tell('background')
  tell('active')
  await jest.advanceTimersByTimeAsync(20_000)
  expect(end).toHaveBeenCalledWith(undefined)
  jest.useRealTimers()
})

test('no request renews the login because other scopes were granted than asked for', async () => {
  mockNative.getCredentials.mockReset().mockResolvedValue({})
  await identityProvider.getCredentials({ scope: 'openid offers' })
  await identityProvider.getCredentials({ scope: 'openid offers', forceRefresh: true })
  expect(mockNative.getCredentials.mock.calls.map(([scope]) => scope)).toEqual([undefined, 'openid offers'])
})

test.each([
  ['An error occurred when trying to authenticate with the server. CAUSE: CAUSE: UserLocked', 'CAUSE: UserLocked'],
  ['An error occurred when trying to authenticate with the server. CAUSE: CLASH_DETECTED:abc', 'CLASH_DETECTED:abc'],
  ['User cancelled the Auth', 'User cancelled the Auth'],
])('%j leaves the words of the provider', async (message, words) => {
  for (const page of [mockNative.webAuth, mockNative.resumeWebAuthSession])
    page.mockRejectedValueOnce(createFailure('access_denied', message))
  const login = identityProvider.authorize!({ scope: 'openid', audience: '', parameters: {} })
  await expect(login).rejects.toThrow(new Error(words))
  await expect(identityProvider.resume!()).rejects.toThrow(new Error(words))
})

test('tokens are not bound to the device, since requests carry them as they are', () => {
  expect(mockNative.initializeAuth0WithConfiguration.mock.lastCall?.at(3)).toBe(false)
})
