import { act, renderHook } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { getPlayerId } from '@/core/session/playerNotes'
import { useAuthStore } from '@/core/session/useAuthStore'
import { pendingPayment } from './pendingPayment'
import { useReportDeposit } from './useReportDeposit'

const mockRead = jest.fn()
jest.mock('@/store/api/deposits', () => ({ useGetDepositStatusV2Hook: () => mockRead }))

test.each([
  { status: 'Done', latest: 'first', isTold: true },
  { status: 'Cancelled', latest: 'first', isTold: true },
  { status: 'InProgress', latest: 'first', isTold: false },
  // Whoever is about to pay again should know that the money has arrived.
  { status: 'Done', latest: 'second', isTold: true },
  { status: 'Cancelled', latest: 'second', isTold: false },
])('a first payment that is $status is told beside the $latest: $isTold', async ({ status, latest, isTold }) => {
  jest.useFakeTimers()
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReset()
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
  mockRead.mockResolvedValue({ status })
  useAuthStore.getState().setIsLoggedIn(true)
  pendingPayment.begin(latest, getPlayerId())
  const { result } = renderHook(useReportDeposit)
  void result.current('first')
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(navigate.mock.calls).toEqual(isTold ? [['DepositStatus', { depositId: 'first' }]] : [])
})
