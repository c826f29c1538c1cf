import { act, renderHook } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useSessionLimitThresholds } from './useSessionLimitThresholds'

const mockRead = { data: { daily: { currentLimit: { value: 3600 }, currentValue: 1700 } }, dataUpdatedAt: Date.now() }
jest.mock('@/store/api/login-session-limits', () => ({ useGetActiveLoginSessionLimits: () => mockRead }))

test('the warnings come on time although nothing is read in between', () => {
  jest.useFakeTimers({ now: mockRead.dataUpdatedAt })
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {})
  function getWarnings() {
    jest.runAllTicks()
    return (navigate.mock.calls as unknown[][]).map(([, params]) => params)
  }
  useAuthStore.getState().setIsLoggedIn(true)
  renderHook(() => useSessionLimitThresholds(true))

  act(() => jest.advanceTimersByTime(99_000))
  expect(getWarnings()).toEqual([])
  act(() => jest.advanceTimersByTime(1000))
  expect(getWarnings()).toEqual([{ limit: 'half' }])
  act(() => jest.advanceTimersByTime(1_800_000))
  expect(getWarnings()).toEqual([{ limit: 'half' }, { limit: 'full' }])
  jest.useRealTimers()
})
