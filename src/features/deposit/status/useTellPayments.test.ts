import { act, renderHook } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/core/session/useAuthStore'
import { forgetPayment, listPayments, notePayment } from './payments'
import { useTellPayments } from './useTellPayments'

const mockRead = jest.fn()
jest.mock('@/store/api/deposits', () => ({ useGetDepositStatusV2Hook: () => mockRead }))
jest.mock('@/store/api/transactions', () => ({ useGetTransactionsHistoryHook: () => async () => ({}) }))

let navigate: jest.SpyInstance
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
  navigate = jest.spyOn(navigationRef, 'navigate').mockReset()
  useAuthStore.getState().setIsLoggedIn(true)
  listPayments().forEach(payment => forgetPayment(payment))
})

const start = (depositId: string) =>
  notePayment({ startedAt: Date.now() + listPayments().length, amount: 20, past: { at: 0 }, depositId, state: 'open' })

async function leave(depositId: string) {
  const { result } = renderHook(useTellPayments)
  void result.current(depositId)
  await act(() => jest.advanceTimersByTimeAsync(10_000))
}

test.each([
  { status: 'Done', latest: 'first', isTold: true },
  { status: 'Cancelled', latest: 'first', isTold: true },
  { status: 'InProgress', latest: 'first', isTold: false },
  // Whoever is about to pay again should know that the money has arrived.
  { status: 'Done', latest: 'second', isTold: true },
  { status: 'Cancelled', latest: 'second', isTold: false },
])('a first payment that is $status is told beside the $latest: $isTold', async ({ status, latest, isTold }) => {
  mockRead.mockImplementation(async id => ({ status: id === 'first' ? status : 'InProgress' }))
  start('first')
  if (latest === 'second') start('second')
  await leave('first')
  expect(navigate.mock.calls).toEqual(isTold ? [['DepositStatus', { depositId: 'first' }]] : [])
})

test('the end of an old payment waits until nothing is being paid', async () => {
  mockRead.mockResolvedValue({ status: 'Done' })
  const open = (...names: string[]) =>
    jest.mocked(navigationRef.getRootState).mockReturnValue({ routes: names.map(name => ({ name })) } as never)
  start('first')
  open('DepositFormRedirect')
  await leave('first')
  expect(navigate).not.toHaveBeenCalled()
  open('DepositAmountSelection')
  await leave('first')
  expect(navigate).toHaveBeenCalledTimes(1)
})
