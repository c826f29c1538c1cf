import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { wait } from '@/base/time/wait'
import { useToasts } from '@/design-system/toasts/useToasts'
import { usePlayingBreakCancellationForm } from '@/features/responsible-gaming/playing-break/usePlayingBreakCancellationForm'
import { usePlayingBreakSubmit } from '@/features/responsible-gaming/playing-break/usePlayingBreakSubmit'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { useCancelWithdrawal } from './methods/useCancelWithdrawal'
import { useGetPendingWithdrawals } from './methods/useGetPendingWithdrawals'
import { forgetWithdrawal, useStartWithdrawal } from './start/useStartWithdrawal'
import { useTellLostWithdrawal } from './start/useTellLostWithdrawal'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
jest.mock('@/core/screens/useIsInFront', () => ({ useIsInFront: () => true }))
let mockCanCancel = true
jest.mock('@/core/settings/useLicence', () => ({ useLicence: () => ({ canCancelWithdrawals: mockCanCancel }) }))
jest.mock('./start/closeWithdrawalForms', () => ({ closeWithdrawalForms: () => {} }))

const Cache = inCache()
const wrapper = ({ children }: PropsWithChildren) => (
  <Cache>
    <NavigationContext.Provider value={{ isFocused: () => true, getState: () => undefined } as never}>
      <NavigationRouteContext.Provider value={{ key: 'form', name: 'Form' }}>
        {children}
      </NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  </Cache>
)

beforeEach(() => {
  jest.useFakeTimers()
  tellLoginEnd()
  useAuthStore.getState().setIsLoggedIn(true)
  forgetWithdrawal(40)
  useToasts.setState({ toasts: [] })
})
afterEach(() => jest.useRealTimers())

const withdrawal = { source: 'Payments', withdrawalId: 701, amount: 40, timestamp: 0 }
const useCancel = () => useCancelWithdrawal(withdrawal).run
function useWithdraw() {
  const { startWithdrawal } = useStartWithdrawal()
  return () => startWithdrawal({ amount: 40, paymentMethodId: 'instant' })
}
function useTakeBreak() {
  const { run } = usePlayingBreakSubmit({ onSuccess: () => {} })
  return () => run({ endDate: 5000.4, reasonType: 'none', reason: null })
}
const useEndBreak = () => usePlayingBreakCancellationForm().formState.handleSubmit

const getTold = () => useToasts.getState().toasts.map(({ description }) => description)
const booked = (type: string, balance: number) => ({
  '/transactions/transactionshistory': { data: [{ id: 9, type, balance, timestamp: Date.now() / 1000 }] },
})
const pending = { '/withdrawals/pending': { data: [withdrawal] } }
const playingBreak = (state: object | '') => ({ '/account/playingbreak': state })

type Case = {
  what: string
  useThis: () => () => unknown
  /** What is different before. */
  before?: Record<string, unknown>
  /** What the back end answers once the answer to the request got lost, by the beginning of the address. */
  after: Record<string, unknown>
  told: RegExp
}
const unknown = /^We don't know yet/
test.each<Case>([
  { what: 'the money is back', useThis: useCancel, after: booked('CancelledWithdrawal', 40), told: /€40.00 is back/ },
  { what: 'the withdrawal has been paid out', useThis: useCancel, after: {}, told: unknown },
  {
    what: 'another withdrawal of this amount was cancelled',
    useThis: useCancel,
    after: { ...booked('CancelledWithdrawal', 40), ...pending },
    told: unknown,
  },
  { what: 'the money has left', useThis: useWithdraw, after: booked('Withdrawal', -40), told: /€40.00 has been/ },
  {
    what: 'it is pending',
    useThis: useWithdraw,
    after: { '/withdrawals/pending': { data: [withdrawal, { ...withdrawal, withdrawalId: 702 }] } },
    told: /€40.00 has been/,
  },
  {
    what: 'it is pending, though the list before it could not be read',
    useThis: useWithdraw,
    before: { '/withdrawals/pending': new Promise(() => {}) },
    after: { '/withdrawals/pending': { data: [withdrawal, { ...withdrawal, withdrawalId: 702, timestamp: 2e9 }] } },
    told: /€40.00 has been/,
  },
  { what: 'other money has left', useThis: useWithdraw, after: booked('Withdrawal', -30), told: unknown },
  { what: 'the break has begun', useThis: useTakeBreak, after: playingBreak({ endDate: 5000 }), told: /has started/ },
  { what: 'another break has begun', useThis: useTakeBreak, after: playingBreak({ endDate: 9000 }), told: unknown },
  {
    what: 'an agent has been asked',
    useThis: useEndBreak,
    after: playingBreak({ cancellationStatus: 'requested' }),
    told: /has been sent/,
  },
  { what: 'the break has ended', useThis: useEndBreak, after: playingBreak(''), told: unknown },
  {
    what: 'the break has been changed',
    useThis: useEndBreak,
    after: playingBreak({ cancellationStatus: 'none', allowedToCancel: false }),
    told: unknown,
  },
])('when the answer got lost and $what, the player reads $told', async ({ useThis, before, after, told }) => {
  const usual = { ...pending, '/configuration/playing-break': { cancelReasonRequired: false } }
  let reads: Record<string, unknown> = { ...usual, ...before }
  mockRequest.mockImplementation(async (path: string, { method = 'GET' } = {}) => {
    if (method === 'GET') return Object.entries(reads).find(([start]) => path.startsWith(start))?.[1] ?? {}
    reads = after
    throw new TypeError('Network request failed')
  })
  const { result } = renderHook(useThis, { wrapper })
  await act(() => jest.advanceTimersByTimeAsync(100))
  await act(async () => void result.current())
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(getTold()).toEqual([expect.stringMatching(told)])
})

test('a withdrawal that becomes known later is told to who looks for it, and the next equal one is sent', async () => {
  const send = jest.fn().mockRejectedValueOnce(new TypeError('Network request failed')).mockResolvedValue({})
  let history = {}
  mockRequest.mockImplementation(async (_: string, { method = 'GET' } = {}) => (method === 'GET' ? history : send()))
  const { result } = renderHook(useWithdraw, { wrapper })
  const withdraw = async () => {
    await act(async () => void result.current())
    await act(() => jest.advanceTimersByTimeAsync(20_000))
  }
  await withdraw()
  expect(getTold()).toEqual([expect.stringMatching(unknown)])

  history = booked('Withdrawal', -40)['/transactions/transactionshistory']
  renderHook(useTellLostWithdrawal, { wrapper })
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(getTold()).toEqual([expect.stringMatching(/€40.00 has been/)])
  expect(send).toHaveBeenCalledTimes(1)
  await withdraw()
  expect(send).toHaveBeenCalledTimes(2)
})

test.each([
  { canCancel: true, answers: 'nothing', seconds: 20, sent: 2, told: /€40.00 has been/ },
  { canCancel: false, answers: 'nothing', seconds: 90, sent: 1, told: unknown },
  { canCancel: false, answers: '/transactions/transactionshistory', seconds: 90, sent: 1, told: unknown },
])('while $answers can be read, a lost withdrawal is sent $sent times within $seconds s: $canCancel', async step => {
  mockCanCancel = step.canCancel
  const send = jest.fn().mockRejectedValueOnce(new TypeError('Network request failed')).mockResolvedValue({})
  mockRequest.mockImplementation(async (path: string, { method = 'GET' } = {}) => {
    if (path.startsWith(step.answers)) return {}
    if (method === 'GET') throw new TypeError('Network request failed')
    return send()
  })
  const { result } = renderHook(useWithdraw, { wrapper })
  for (const told of [unknown, step.told]) {
    await act(async () => void result.current())
    await act(() => jest.advanceTimersByTimeAsync(step.seconds * 1000))
    expect(getTold()).toEqual([expect.stringMatching(told)])
  }
  expect(send).toHaveBeenCalledTimes(step.sent)
  mockCanCancel = true
})

test('a cancelled withdrawal stays away while the back end still lists it, also on a slow line', async () => {
  const next = { ...withdrawal, withdrawalId: 702 }
  let answerMs = 0
  mockRequest.mockImplementation(async (path: string) => {
    if (path === '/transactions/withdrawals/Payments/702') return ''
    await wait(answerMs)
    return { data: [next] }
  })
  const useList = () => ({ cancel: useCancelWithdrawal(next).run, list: useGetPendingWithdrawals().data })
  const { result } = renderHook(useList, { wrapper })
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(result.current.list).toHaveLength(1)
  answerMs = 6000
  await act(async () => void result.current.cancel())
  await act(() => jest.advanceTimersByTimeAsync(12_000))
  expect(getTold()).toEqual([expect.stringMatching(/€40.00 is back/)])
  expect(result.current.list).toEqual([])
})
