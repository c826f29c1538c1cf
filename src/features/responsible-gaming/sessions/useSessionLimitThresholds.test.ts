import { act, renderHook } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/core/session/useAuthStore'

const listeners = new Set<(state: AppStateStatus) => void>()
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener as (state: AppStateStatus) => void)
  return { remove: () => void listeners.delete(listener as (state: AppStateStatus) => void) } as never
})
const { useSessionLimitThresholds } =
  jest.requireActual<typeof import('./useSessionLimitThresholds')>('./useSessionLimitThresholds')

const mockRead = { data: { daily: { currentLimit: { value: 3600 }, currentValue: 1700 } }, dataUpdatedAt: Date.now() }
jest.mock('@/store/api/login-session-limits', () => ({ useGetActiveLoginSessionLimits: () => mockRead }))

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {})
function getWarnings() {
  jest.runAllTicks()
  return (navigate.mock.calls as unknown[][]).map(([, params]) => params)
}
const setState = (state: AppStateStatus) => act(() => listeners.forEach(listener => listener(state)))

beforeEach(() => {
  jest.useFakeTimers({ now: mockRead.dataUpdatedAt })
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  navigate.mockClear()
  useAuthStore.getState().setIsLoggedIn(true)
})
afterEach(() => jest.useRealTimers())

test('the warnings come on time although nothing is read in between', () => {
  renderHook(() => useSessionLimitThresholds(true))

  act(() => jest.advanceTimersByTime(99_000))
  expect(getWarnings()).toEqual([])
  act(() => jest.advanceTimersByTime(1000))
  expect(getWarnings()).toEqual([{ limit: 'half' }])
  act(() => jest.advanceTimersByTime(1_800_000))
  expect(getWarnings()).toEqual([{ limit: 'half' }, { limit: 'full' }])
})

test('time in a pocket brings no warning, neither there nor before the limits are read again', () => {
  renderHook(() => useSessionLimitThresholds(true))
  setState('background')
  act(() => jest.advanceTimersByTime(36_000_000))
  setState('active')
  act(() => jest.advanceTimersByTime(5000))
  expect(getWarnings()).toEqual([])
})
