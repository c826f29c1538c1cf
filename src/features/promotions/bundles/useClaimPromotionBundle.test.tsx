import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { holdRequests, OFFLINE } from '@/core/session/holdRequests'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useClaimPromotionBundle } from './useClaimPromotionBundle'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } })
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
)

test.each([true, false])(
  'the last question closes when a claim fails, without a connection too: %s',
  async isOffline => {
    holdRequests(OFFLINE, isOffline)
    useAuthStore.getState().setIsLoggedIn(true)
    mockRequest.mockRejectedValue({ type: 'SomethingNew' })
    const onFailure = jest.fn()
    const { result } = renderHook(() => useClaimPromotionBundle({ promotionBundleId: 7, items: [], onFailure }), {
      wrapper,
    })
    await act(() => result.current.run())
    expect(onFailure).toHaveBeenCalledTimes(1)
  },
)
