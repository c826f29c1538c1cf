import { focusManager } from '@tanstack/react-query'
import { renderHook } from '@testing-library/react-native'
import { getGetUserBalanceQueryKey } from '@/store/api/account'
import { createCache, inCache } from '@/store/inCache'
import { useConfigurationSettingsEffect } from './useConfigurationSettingsEffect'

jest.mock('./useConfigurationSettings', () => ({
  useConfigurationSettings: () => ({ pollingInterval: { balance: 60_000 } }),
}))

test('who comes back to the app gets a fresh balance, although no timer ran meanwhile', () => {
  const client = createCache()
  const queryKey = getGetUserBalanceQueryKey({ useLocalLoyalty: true })
  client.setQueryData(queryKey, { grandTotal: 80 })
  const isStale = () => client.getQueryCache().find({ queryKey })!.isStaleByTime(10_000_000)
  const { unmount } = renderHook(useConfigurationSettingsEffect, { wrapper: inCache(client) })

  focusManager.setFocused(false)
  expect(isStale()).toBe(false)
  focusManager.setFocused(true)
  expect(isStale()).toBe(true)
  unmount()
})
