import { act, renderHook } from '@testing-library/react-native'
import { holdRequests, OFFLINE } from '@/core/session/holdRequests'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { useClaimPromotionBundle } from './useClaimPromotionBundle'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

test.each([true, false])(
  'the last question closes when a claim fails, without a connection too: %s',
  async isOffline => {
    holdRequests(OFFLINE, isOffline)
    useAuthStore.getState().setIsLoggedIn(true)
    mockRequest.mockRejectedValue({ type: 'SomethingNew' })
    const onFailure = jest.fn()
    const { result } = renderHook(() => useClaimPromotionBundle({ promotionBundleId: 7, items: [], onFailure }), {
      wrapper: inCache(),
    })
    await act(() => result.current.run())
    expect(onFailure).toHaveBeenCalledTimes(1)
  },
)
