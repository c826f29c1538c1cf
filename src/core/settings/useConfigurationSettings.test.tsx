import { renderHook, waitFor } from '@testing-library/react-native'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import { useConfigurationSettingsRead } from './useConfigurationSettings'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

test('settings that name no regulator count as failed, and those known before stay', async () => {
  const client = createCache()
  const queryKey = getGetConfigurationSettingsQueryKey()
  client.setQueryData(queryKey, { regulatorSettings: { regulator: 'KSA' } }, { updatedAt: 1 })
  mockRequest.mockResolvedValue({ features: {}, regulatorSettings: {} })
  const { result } = renderHook(() => useConfigurationSettingsRead(), { wrapper: inCache(client) })
  await waitFor(() => expect(client.getQueryState(queryKey)).toMatchObject({ status: 'error', dataUpdatedAt: 1 }))
  expect(result.current.data).toEqual({ features: {}, regulatorSettings: { regulator: 'KSA' } })
})
