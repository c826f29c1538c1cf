import { focusManager, QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { getGetUserBalanceQueryKey } from '@/store/api/account'
import { useConfigurationSettingsEffect } from './useConfigurationSettingsEffect'

jest.mock('./useConfigurationSettings', () => ({
  useConfigurationSettings: () => ({ pollingInterval: { balance: 60_000 } }),
}))

test('who comes back to the app gets a fresh balance, although no timer ran meanwhile', () => {
  const client = new QueryClient()
  const queryKey = getGetUserBalanceQueryKey({ useLocalLoyalty: true })
  client.setQueryData(queryKey, { grandTotal: 80 })
  const isStale = () => client.getQueryCache().find({ queryKey })!.isStaleByTime(10_000_000)
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  )
  const { unmount } = renderHook(useConfigurationSettingsEffect, { wrapper })

  focusManager.setFocused(false)
  expect(isStale()).toBe(false)
  focusManager.setFocused(true)
  expect(isStale()).toBe(true)
  unmount()
  client.clear()
})
