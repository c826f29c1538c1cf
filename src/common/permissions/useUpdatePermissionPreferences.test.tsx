import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useAuthStore } from '@/core/session/useAuthStore'
import { getGetPreferencesQueryKey } from '@/store/api/settings'
import type { PromotionPreference, UserPreferences } from '@/store/operations/settings'
import { useUpdatePermissionPreferences } from './useUpdatePermissionPreferences'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } } })
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
)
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
