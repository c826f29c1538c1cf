import { act, renderHook } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/login/useAuthStore'
import { useGamingSessionSummariesForLoginSession } from './useGamingSessionSummariesForLoginSession'

const MINUTE = 60_000
const mockSettings: { loginSessionOverviewInterval?: number } = {}
jest.mock('@/core/settings/useConfigurationSettings', () => ({
  useConfigurationSettings: () => ({ regulatorSettings: mockSettings }),
}))

test.each([
  { setting: undefined, minutes: 60 },
  { setting: 0, minutes: 60 },
  { setting: -1, minutes: 60 },
  { setting: 20 * MINUTE, minutes: 20 },
  { setting: 2 ** 31, minutes: (2 ** 31 - 1) / MINUTE },
])('with an interval of $setting the recap comes every $minutes minutes until the logout', ({ setting, minutes }) => {
  jest.useFakeTimers()
  mockSettings.loginSessionOverviewInterval = setting
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReset()
  const getRoute = jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(undefined)
  useAuthStore.getState().setIsLoggedIn(true)
  const start = () => renderHook(() => useGamingSessionSummariesForLoginSession(true))
  const { unmount } = start()

  act(() => jest.advanceTimersByTime(minutes * MINUTE - 2))
  // Android ends the app now and then.
  unmount()
  start()
  act(() => jest.advanceTimersByTime(1))
  expect(navigate).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(1))
  expect(navigate.mock.calls).toEqual([['GamingSessionSummariesForLoginSessionFormSheet']])
  act(() => jest.advanceTimersByTime(minutes * MINUTE))
  expect(navigate).toHaveBeenCalledTimes(2)

  getRoute.mockReturnValue({ key: '', name: 'GamingSessionLogoutFormSheet' })
  act(() => jest.advanceTimersByTime(minutes * MINUTE))
  expect(navigate).toHaveBeenCalledTimes(2)

  getRoute.mockReturnValue(undefined)
  act(() => useAuthStore.getState().setIsLoggedIn(false))
  act(() => jest.advanceTimersByTime(minutes * MINUTE))
  expect(navigate).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})

test('a recap that fell due while the phone slept comes when the player is back', () => {
  jest.useFakeTimers()
  mockSettings.loginSessionOverviewInterval = undefined
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReset()
  const listen = jest.spyOn(AppState, 'addEventListener')
  useAuthStore.getState().setIsLoggedIn(true)
  renderHook(() => useGamingSessionSummariesForLoginSession(true))
  const turn = (state: AppStateStatus) => {
    AppState.currentState = state
    act(() => listen.mock.calls.forEach(([, listener]) => (listener as (state: AppStateStatus) => void)(state)))
  }

  turn('background')
  // The timers of a sleeping phone stand still.
  jest.setSystemTime(Date.now() + 61 * MINUTE)
  expect(navigate).not.toHaveBeenCalled()
  turn('active')
  act(() => jest.advanceTimersByTime(1000))
  expect(navigate.mock.calls).toEqual([['GamingSessionSummariesForLoginSessionFormSheet']])
  jest.useRealTimers()
})
