import { renderHook } from '@testing-library/react-native'
import { config } from '@/brands/config'
import type { ProductAnalytics } from '@/platform/productAnalytics.types'
import { usePostHogIdentityEffect } from './usePostHogIdentityEffect'

/** Like the real one, it keeps on the device whom it knows. */
const mockClient = {
  visitor: 'visitor 1',
  player: '7' as string | undefined,
  getAnonymousId: () => mockClient.visitor,
  getDistinctId: () => mockClient.player ?? mockClient.visitor,
  identify: (id: string) => void (mockClient.player = id),
  reset: () => void Object.assign(mockClient, { visitor: `after ${mockClient.getDistinctId()}`, player: undefined }),
  register: () => {},
  ready: async () => {},
}
jest.mock('posthog-react-native', () => ({ PostHog: jest.fn(() => mockClient) }))
jest.mock('./usePostHogClient', () => ({
  usePostHogClient: () =>
    jest.requireActual<{ productAnalytics: ProductAnalytics }>('@/platform/productAnalytics').productAnalytics,
}))
Object.assign(config, { POSTHOG_HOST: 'https://reports.example', POSTHOG_PROJECT_TOKEN: 'token' })

test('a visitor is never reported as the last player, not even if that login ended while the app was closed', () => {
  const { rerender } = renderHook(usePostHogIdentityEffect, { initialProps: { isLoggedIn: false } })
  const getReported = (login: Parameters<typeof usePostHogIdentityEffect>[0]) => {
    rerender(login)
    return mockClient.getDistinctId()
  }
  expect(getReported({ isLoggedIn: false })).toBe('after 7')
  expect(getReported({ isLoggedIn: true })).toBe('after 7')
  expect(getReported({ isLoggedIn: true, userId: 8 })).toBe('8')
  expect(getReported({ isLoggedIn: false })).toBe('after 8')
})
