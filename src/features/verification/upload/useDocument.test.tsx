import { act, renderHook } from '@testing-library/react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { useDocument } from './useDocument'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

test('a refused document can be sent again, but not one that is accepted and not yet under review', async () => {
  useAuthStore.getState().setIsLoggedIn(true)
  const send = jest.fn().mockRejectedValueOnce({ errorReason: 'CooldownNotPassed' }).mockResolvedValue('')
  const statuses = [{ type: 'Address', status: 'NeedsVerification' }]
  mockRequest.mockImplementation(async (_, { method }) => (method === 'POST' ? send() : statuses))
  const { result } = renderHook(() => useDocument({ proof: { fileType: 'Domicile' } }), { wrapper: inCache() })
  act(() => result.current.pick({ name: 'bill.pdf', mimeType: 'application/pdf', content: 'cGRm' }))
  for (const sent of [1, 2, 2]) {
    await act(async () => result.current.submit())
    expect(send).toHaveBeenCalledTimes(sent)
  }
})
