import { act, renderHook } from '@testing-library/react-native'
import { client } from '@/core/queryClient'
import { inCache } from '@/store/inCache'
import { useDepositStatus } from './useDepositStatus'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

test('a first question that hangs on a dead line is asked again', async () => {
  jest.useFakeTimers()
  mockRequest.mockReturnValueOnce(new Promise(() => {})).mockResolvedValue({ status: 'Done' })
  const { result } = renderHook(() => useDepositStatus({ depositId: 'd1', isForeign: false }), {
    wrapper: inCache(client),
  })
  await act(() => jest.advanceTimersByTimeAsync(20_000))
  expect(result.current.state).toBe('success')
})
