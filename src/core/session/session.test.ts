import { act, renderHook } from '@testing-library/react-native'
import { deviceStore } from '@/base/storage/AppStorage'
import { wait } from '@/base/time/wait'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { useLimitOverviewStore } from '@/core/preferences/useLimitOverviewStore'
import { useOnboardingStore } from '@/core/preferences/useOnboardingStore'
import { client } from '@/core/queryClient'
import { identity, useIdentityStore } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'
import { clearCookies } from '@/platform/clearCookies'
import { forgetPickedFiles } from '@/platform/forgetPickedFiles'
import { identityProvider } from '@/platform/identityProvider'
import { push } from '@/platform/push'
import { endSession } from '@/store/endSession'
import { checkStoredLogin } from './checkStoredLogin'
import {
  getAffiliateParams,
  getAffiliateParamsFromUrl,
  readStoredAffiliateParams,
  storeAffiliateParams,
} from './login-page/affiliate'
import { authorize, resumeLogin } from './login-page/useAuth0Authorize'
import { useAuthorizingStore } from './login-page/useEmbeddedLoginStore'
import { getIdleTimeouts } from './presence/getIdleTimeouts'
import { logout, useLogout } from './useLogout'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const getCredentials = jest.mocked(identityProvider.getCredentials)
const clearCredentials = jest.mocked(identityProvider.clearCredentials)
const saveCredentials = jest.mocked(identityProvider.saveCredentials)
const credentials = { accessToken: 'token', idToken: '', expiresAt: 9e9 }
const { setIsLoggedIn } = useAuthStore.getState()

beforeEach(() => {
  deviceStore.clearAll()
  getCredentials.mockReset().mockResolvedValue(credentials)
  clearCredentials.mockReset().mockResolvedValue()
  mockRequest.mockReset()
  setIsLoggedIn(true)
})

test('requests at the same moment share one renewal', async () => {
  const tokens = await Promise.all(Array.from({ length: 10 }, () => identity.getToken()))
  expect(new Set(tokens)).toEqual(new Set(['token']))
  expect(getCredentials).toHaveBeenCalledTimes(1)
})

test('a request leaves the record of the player as it is, and a renewed token replaces it', async () => {
  const getUser = () => useIdentityStore.getState().user
  const withName = (name: string) => ({ ...credentials, idToken: `.${btoa(JSON.stringify({ sub: '1', name }))}.` })
  getCredentials.mockResolvedValue(withName('Emma'))
  await identity.getToken()
  const user = getUser()
  await identity.getToken()
  expect(getUser()).toBe(user)

  getCredentials.mockResolvedValue(withName('Emma B.'))
  await identity.getToken()
  expect(getUser()).toEqual({ sub: '1', name: 'Emma B.' })
})

test('a logout holds, also at the next start, when the credentials cannot be cleared', async () => {
  clearCredentials.mockRejectedValue(new Error('locked'))
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {})
  await logout()
  expect(useAuthStore.getState().auth.isLoggedIn).toBe(false)
  expect(await identity.getToken()).toBeUndefined()
  expect(await identity.getCredentials()).toBeUndefined()
  expect(clearCredentials).toHaveBeenCalledTimes(2)
})

test('a logout holds although Android ends the app before the back end has answered', async () => {
  jest.useFakeTimers()
  mockRequest.mockReturnValueOnce(new Promise(() => {}))
  const left = renderHook(() => useLogout()).result.current.fullLogout('UserAction')
  const stored = deviceStore.getAllKeys().map(key => [key, deviceStore.getString(key)!] as const)
  await jest.isolateModulesAsync(async () => {
    const storage: typeof import('@/base/storage/AppStorage') = require('@/base/storage/AppStorage')
    for (const [key, text] of stored) storage.deviceStore.set(key, text)
    const next: typeof import('@/platform/identityProvider') = require('@/platform/identityProvider')
    jest.mocked(next.identityProvider.getCredentials).mockResolvedValue(credentials)
    const { identity }: typeof import('@/login/identity') = require('@/login/identity')
    jest.mocked(clearCookies).mockClear()
    const { checkStoredLogin }: typeof import('./checkStoredLogin') = require('./checkStoredLogin')
    await checkStoredLogin()
    expect(clearCookies).toHaveBeenCalled()
    expect(await identity.getCredentials()).toBeUndefined()
    await identity.logIn(credentials)
    expect(await identity.getCredentials()).toBe(credentials)
  })
  await act(() => jest.advanceTimersByTimeAsync(3000))
  await left
  jest.useRealTimers()
})

test('a login in the browser goes on at the next start if Android has ended the app meanwhile', async () => {
  setIsLoggedIn(false)
  identityProvider.resume = jest.fn(async () => credentials)
  await resumeLogin()
  expect(identityProvider.resume).not.toHaveBeenCalled()

  identityProvider.authorize = () => new Promise(() => {})
  void authorize({ screenHint: 'link', connectionName: 'google-oauth2' })
  await wait(0)
  await resumeLogin()
  expect(useAuthStore.getState().auth.isLoggedIn).toBe(true)
})

test('a login discards the renewal that still runs for the player before, and what that stores', async () => {
  let renew = (_: typeof credentials) => {}
  getCredentials.mockReturnValueOnce(new Promise(resolve => (renew = resolve)))
  useAuthStore.setState({ isLoginKnown: false })
  const start = checkStoredLogin()
  const found = identity.getCredentials()
  const request = identity.getToken()
  const next = { ...credentials, accessToken: 'next' }
  await identity.logIn(next)
  setIsLoggedIn(true)
  expect(await identity.getToken()).toBe('next')
  useLimitOverviewStore.getState().setLastShownContext('casino')

  saveCredentials.mockClear()
  renew(credentials)
  await start
  expect(useLimitOverviewStore.getState().lastShownContext).toBe('casino')
  expect(await found).toBeUndefined()
  await expect(request).rejects.toThrow('ended')
  expect(saveCredentials).toHaveBeenCalledWith(next)
  getCredentials.mockResolvedValue(next)
  expect(await identity.getToken()).toBe('next')
})

test('a hanging request does not hold up the logout, and its late refusal does not end the next login', async () => {
  jest.useFakeTimers()
  let refuse = () => {}
  mockRequest.mockReturnValue(new Promise((_, reject) => (refuse = () => reject({}))))
  const { fullLogout } = renderHook(() => useLogout()).result.current
  const left = Promise.all([fullLogout('Inactivity'), fullLogout('UserAction')])
  await act(() => jest.advanceTimersByTimeAsync(3000))
  await left
  expect(useAuthStore.getState().auth.isLoggedIn).toBe(false)
  expect(mockRequest.mock.calls.map(([path]) => path)).toEqual(['/devices/pushnotifications', '/authentication/logout'])

  setIsLoggedIn(true)
  await act(async () => refuse())
  expect(useAuthStore.getState().auth.isLoggedIn).toBe(true)
  jest.useRealTimers()
})

test('a player who signs up in the place of another finds nothing of what that one has typed', async () => {
  const withId = (sub: string) => ({ ...credentials, idToken: `.${btoa(JSON.stringify({ sub }))}.` })
  await identity.logIn(withId('1'))
  const drawn: boolean[] = []
  renderHook(() => drawn.push(useAuthStore(({ auth }) => auth.isLoggedIn)))
  // In a test all that happens within `act` is drawn only once.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  for (const sub of ['1', '2']) {
    identityProvider.authorize = async () => withId(sub)
    await authorize({ screenHint: 'sync-address' })
    await wait(0)
    // Screens drop what was typed when they are drawn without a login.
    expect(drawn).toEqual(sub === '1' ? [true] : [true, false, true])
  }
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })
})

test('the cookies of outside logins go when a login ends, and not when one begins', async () => {
  jest.mocked(clearCookies).mockClear()
  setIsLoggedIn(false)
  expect(clearCookies).toHaveBeenCalledTimes(1)
  identityProvider.authorize = async () => ({ ...credentials, idToken: `.${btoa('{"sub":"3"}')}.` })
  await authorize({ screenHint: 'link' })
  expect(useAuthStore.getState().auth.isLoggedIn).toBe(true)
  expect(clearCookies).toHaveBeenCalledTimes(1)
})

test('they also go when the start finds the login expired, but not as long as it cannot be checked', async () => {
  jest.useFakeTimers()
  setIsLoggedIn(false)
  useAuthStore.setState({ isLoginKnown: false })
  jest.mocked(clearCookies).mockClear()
  getCredentials.mockRejectedValueOnce(new TypeError('Network request failed')).mockResolvedValue(undefined)
  await checkStoredLogin()
  expect(clearCookies).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(2000)
  expect(clearCookies).toHaveBeenCalledTimes(1)
  jest.useRealTimers()

  // Somebody is typing a password meanwhile.
  useAuthStore.setState({ isLoginKnown: false })
  useAuthorizingStore.setState({ authorizing: { screenHint: 'login', connectionName: '' } })
  await checkStoredLogin()
  expect(clearCookies).toHaveBeenCalledTimes(1)
  useAuthorizingStore.setState({ authorizing: undefined })
})

test('push messages end with the login, also when the device has a connection only later', async () => {
  jest.useFakeTimers()
  const end = jest.mocked(push.end)
  end.mockReset().mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE')).mockResolvedValue()
  endSession()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(end).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})

test('a lost connection throws and keeps the login', async () => {
  getCredentials.mockRejectedValueOnce(new TypeError('Network request failed'))
  await expect(identity.getToken()).rejects.toThrow('Network')
  expect(await identity.getToken()).toBe('token')
})

test('the end of a login, by any road, drops what was read for the player and keeps what visitors read', () => {
  const mine = [
    ['/account/balance', {}],
    ['infinite', '/v2/games/recent'],
    ['infinite', '/v2/games/test', {}],
    ['/v2/games/1001/promotion-info'],
    ['POST', '/v2/games/launch/cash', {}],
    ['of a later feature'],
  ]
  const everyones = [
    ['Page', { locale: 'en' }],
    ['/configuration/settings'],
    ['infinite', '/v2/games', {}],
    ['/v2/games/1001'],
  ]
  for (const key of [...mine, ...everyones]) client.setQueryData(key, 'read')
  setIsLoggedIn(false)
  const left = client
    .getQueryCache()
    .getAll()
    .map(({ queryKey }) => queryKey)
  expect(left).toEqual(everyones)
  client.clear()
})

test('a login that the back end has ended leaves no bonus and no photos to the next player, who sees the limits and the first steps', () => {
  useBonusStore.getState().setSelectedDepositBonusId(3)
  useLimitOverviewStore.getState().setLastShownContext('casino')
  useOnboardingStore.getState().setHasSeenOnboarding(true)
  jest.mocked(forgetPickedFiles).mockClear()
  endSession()
  expect(forgetPickedFiles).toHaveBeenCalled()
  expect(useBonusStore.getState().selectedDepositBonusId).toBeUndefined()
  expect(useLimitOverviewStore.getState().lastShownContext).toBeUndefined()
  expect(useOnboardingStore.getState().hasSeenOnboarding).toBe(false)
})

test.each([
  ['?btag=abc&ga_request_id=x', { btag: 'abc' }],
  ['?ga_request_id=x&ga_campaign_id=7&ga_utm_term=null', { ga_request_id: 'x', ga_campaign_id: '7' }],
  ['?ga_request_id=null&ga_campaign_id=7', {}],
  ['?btag=', {}],
])('a campaign address with %s sends %j to the login page', (query, parameters) => {
  const values = getAffiliateParamsFromUrl(`https://www.brand.example/${query}`)
  expect(getAffiliateParams(values ?? {})).toEqual(parameters)
})

test("a partner's link leaves nothing of an earlier partner's campaign; one without a code leaves all of it", async () => {
  await storeAffiliateParams('https://www.brand.example/?ga_request_id=5&ga_campaign_id=7&ga_utm_source=mail')
  await storeAffiliateParams('https://www.brand.example/?btag=9')
  await storeAffiliateParams('https://www.brand.example/?ga_campaign_id=8')
  expect(await readStoredAffiliateParams()).toEqual({ btag: '9' })
})

test.each([
  ['BGC', '900000', '1200000', { warning: 0, logout: 0 }],
  ['KSA', '900000', '1200000', { warning: 900_000, logout: 0 }],
  ['DGOJ', '900000', '1200000', { warning: 900_000, logout: 1_200_000 }],
  ['DGOJ', '-5', 'soon', { warning: 0, logout: 0 }],
  [undefined, '900000', '1200000', { warning: 0, logout: 0 }],
] as const)('under %s with %s and %s an idle player has %j', (regulator, idle, logout, timeouts) => {
  const settings = { KEEP_ALIVE_IDLE_TIMEOUT: idle, KEEP_ALIVE_AUTO_LOGOUT_TIMEOUT: logout }
  expect(getIdleTimeouts(regulator, settings)).toEqual(timeouts)
})
