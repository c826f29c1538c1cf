import { act, renderHook } from '@testing-library/react-native'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetPreferencesQueryKey } from '@/store/api/settings'
import { createCache, inCache } from '@/store/inCache'
import type { PromotionPreference, UserPreferences } from '@/store/operations/settings'
import { useUpdatePermissionPreferences } from './useUpdatePermissionPreferences'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const client = createCache()
const wrapper = inCache(client)
const queryKey = getGetPreferencesQueryKey()
const loyalty: PromotionPreference = { id: 1, name: 'LoyaltyOptIn', accepted: true }
const splash: PromotionPreference = { id: 2, name: 'SplashOptIn', accepted: false }
const preferences = { notificationPreferences: [], promotionPreferences: [loyalty, splash] }
const getAccepted = () =>
  client.getQueryData<UserPreferences>(queryKey)!.promotionPreferences!.map(({ accepted }) => accepted)

const renderUpdate = () => renderHook(() => useUpdatePermissionPreferences(), { wrapper }).result.current

beforeEach(() => {
  mockRequest.mockReset()
  useAuthStore.getState().setIsLoggedIn(true)
  client.setQueryData(queryKey, preferences)
})

test('an opt-in changes at once, and changes back when the write fails', async () => {
  let refuse = () => {}
  mockRequest.mockReturnValue(new Promise((_, reject) => (refuse = () => reject({}))))
  const { togglePreference } = renderUpdate()
  await act(async () => togglePreference(loyalty))
  expect(getAccepted()).toEqual([false, false])
  expect(JSON.parse(mockRequest.mock.calls[0][1].body)).toEqual({ settings: [{ id: 1, accepted: false }] })

  await act(async () => refuse())
  expect(getAccepted()).toEqual([true, false])
  expect(client.getQueryState(queryKey)?.isInvalidated).toBe(true)
})

const getSent = () => mockRequest.mock.calls.map(([, { body }]) => JSON.parse(body).settings)
const toSettings = (accepted: boolean, ...ids: number[]) => ids.map(id => ({ id, accepted }))

test.each([
  { case: 'goes out after the first choice', second: [toSettings(true, 1)], accepted: true },
  { case: 'gives way to it when refused', isRefused: true, second: [toSettings(true, 1)], accepted: false },
  { case: 'is dropped with the login', isLoggedOut: true, second: [], accepted: true },
])('a choice taken back at once shows at once and $case', async ({ second, accepted, isRefused, isLoggedOut }) => {
  let answer = () => {}
  mockRequest.mockReturnValueOnce(new Promise<void>(resolve => (answer = resolve)))
  const { togglePreference, enableAllPreferences } = renderUpdate()
  await act(async () => togglePreference(loyalty))
  await act(async () => enableAllPreferences([{ ...loyalty, accepted: false }, splash]))
  expect(getAccepted()).toEqual([true, true])
  // The second opt-in goes out at once. The new choice for the first one waits for the answer to the earlier choice.
  expect(getSent()).toEqual([toSettings(false, 1), toSettings(true, 2)])

  if (isLoggedOut) act(tellLoginEnd)
  if (isRefused) mockRequest.mockRejectedValueOnce({})
  await act(async () => answer())
  expect(getSent().slice(2)).toEqual(second)
  expect(getAccepted()).toEqual([accepted, true])
})

test.each([
  { all: [loyalty, splash], sent: [1, 2] },
  { all: [loyalty], sent: undefined },
  { all: undefined, sent: undefined },
])('accepting all of $all sends $sent', async ({ all, sent }) => {
  mockRequest.mockResolvedValue(undefined)
  const { enableAllPreferences } = renderUpdate()
  await act(async () => enableAllPreferences(all))
  const settings = sent?.map(id => ({ id, accepted: true }))
  expect(mockRequest.mock.calls.map(([, { body }]) => JSON.parse(body))).toEqual(settings ? [{ settings }] : [])
})
