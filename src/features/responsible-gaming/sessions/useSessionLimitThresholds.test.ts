import { act, renderHook } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/login/useAuthStore'
import { useSessionLimitStore } from './useSessionLimitStore'

const listeners = new Set<(state: AppStateStatus) => void>()
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener as (state: AppStateStatus) => void)
  return { remove: () => void listeners.delete(listener as (state: AppStateStatus) => void) } as never
})
const { useSessionLimitThresholds } =
  jest.requireActual<typeof import('./useSessionLimitThresholds')>('./useSessionLimitThresholds')

const played = (currentValue: number) => ({ daily: { currentLimit: { value: 3600 }, currentValue } })
const start = { data: played(1700), dataUpdatedAt: Date.now() }
let mockRead = start
jest.mock('@/store/api/login-session-limits', () => ({ useGetActiveLoginSessionLimits: () => mockRead }))

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {})
function getWarnings() {
  act(() => jest.runAllTicks())
  return (navigate.mock.calls as unknown[][]).map(([, params]) => params)
}
const setState = (state: AppStateStatus) => act(() => listeners.forEach(listener => listener(state)))

beforeEach(() => {
  mockRead = start
  useSessionLimitStore.setState({ warnedUpTo: {} })
  jest.useFakeTimers({ now: mockRead.dataUpdatedAt })
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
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

test('a player who leaves the app, or starts it anew, is told of the same half neither twice nor not at all', () => {
  const comeBack = (seconds: number) => {
    setState('background')
    setState('active')
    mockRead = { data: played(seconds), dataUpdatedAt: Date.now() }
  }
  const { rerender, unmount } = renderHook(() => useSessionLimitThresholds(true))
  act(() => jest.advanceTimersByTime(100_000))
  comeBack(1795)
  rerender({})
  act(() => jest.advanceTimersByTime(60_000))
  unmount()
  mockRead = { data: played(1900), dataUpdatedAt: Date.now() }
  const { unmount: close } = renderHook(() => useSessionLimitThresholds(true))
  expect(getWarnings()).toEqual([{ limit: 'half' }])
  close()

  mockRead = { data: played(3700), dataUpdatedAt: Date.now() }
  renderHook(() => useSessionLimitThresholds(true))
  expect(getWarnings()).toEqual([{ limit: 'half' }, { limit: 'full' }])
})

test('a phone whose clock is set back brings no warning before its time', () => {
  const { rerender } = renderHook(() => useSessionLimitThresholds(true))
  setState('background')
  jest.setSystemTime(Date.now() - 3_600_000)
  setState('active')
  mockRead = { data: played(1700), dataUpdatedAt: Date.now() }
  rerender({})
  act(() => jest.advanceTimersByTime(99_000))
  expect(getWarnings()).toEqual([])
  act(() => jest.advanceTimersByTime(1000))
  expect(getWarnings()).toEqual([{ limit: 'half' }])
})
