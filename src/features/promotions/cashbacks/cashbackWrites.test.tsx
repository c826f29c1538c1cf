import { act, renderHook } from '@testing-library/react-native'
import { holdRequests, OFFLINE } from '@/core/session/holdRequests'
import { useToasts } from '@/design-system/toasts/useToasts'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { createCache, inCache } from '@/store/inCache'
import { useActivateCashback } from './useActivateCashback'
import { useCancelCashback } from './useCancelCashback'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const taken = () => Promise.resolve()
const refuse = (error?: unknown) => () => Promise.reject(error)
const paused = 'Promotions are paused while you take a playing break.'
const notSent = 'There was no connection, so nothing was sent. Try again.'
const failed = 'Activation failed. Try again later or contact support if the problem persists.'

test.each([
  { case: 'is taken', answer: taken, toast: 'Your Cashback is active.' },
  {
    case: 'is refused for a known reason',
    answer: refuse({ type: 'CashbackExpired' }),
    toast: 'This Cashback has expired.',
  },
  { case: 'is refused for a new reason', answer: refuse({ type: 'SomethingNew' }), toast: failed },
  { case: 'finds no connection', isOffline: true, answer: taken, toast: notSent, isSent: false },
  { case: 'uses a frozen promotion', isFrozen: true, answer: taken, toast: paused, isSent: false },
  {
    case: 'gives up a frozen promotion',
    isFrozen: true,
    isCancelled: true,
    answer: taken,
    toast: 'Your Cashback has been cancelled.',
  },
])(
  'a press that $case',
  async ({ answer, toast, isSent = true, isFrozen = false, isCancelled = false, isOffline = false }) => {
    holdRequests(OFFLINE, isOffline)
    tellLoginEnd()
    useAuthStore.getState().setIsLoggedIn(true)
    useToasts.setState({ toasts: [] })
    const client = createCache({ staleTime: Infinity })
    client.setQueryData(getGetAuthenticatedStartupQueryKey(), {
      allowedToReceivePromotions: { isFrozen, reasonsFrozen: ['VoluntaryPlayingBreak'] },
    })
    client.setQueryData(['/configuration/promotions'], {
      cashbackConfigurations: { cashback: [{ translations: [{ language: 'EN', content: 'Cashback' }] }] },
    })
    mockRequest.mockReset().mockImplementation(answer)
    const { result } = renderHook(() => (isCancelled ? useCancelCashback : useActivateCashback)(7), {
      wrapper: inCache(client),
    })
    await act(() => result.current.run())
    expect(useToasts.getState().toasts.map(({ description }) => description)).toEqual([toast])
    expect(mockRequest).toHaveBeenCalledTimes(isSent ? 1 : 0)
  },
)
