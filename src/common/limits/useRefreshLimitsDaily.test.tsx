import { act, renderHook } from '@testing-library/react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { createCache, inCache } from '@/store/inCache'
import { useRefreshLimitsDaily } from './useRefreshLimitsDaily'

jest.mock('@/core/settings/useLicence', () => ({ useLicence: () => ({ timeZone: 'America/New_York' }) }))

test.each([
  { night: 'winter', midnight: '2026-03-08T05:00:00Z' },
  { night: 'summer', midnight: '2026-03-09T04:00:00Z' },
])("a phone in Europe reads the limits anew just after the licence's midnight in $night", ({ midnight }) => {
  jest.useFakeTimers({ now: Date.parse(midnight) - 90 * 60_000 })
  useAuthStore.getState().setIsLoggedIn(true)
  const client = createCache()
  const refresh = jest.spyOn(client, 'invalidateQueries')
  renderHook(useRefreshLimitsDaily, { wrapper: inCache(client) })
  for (let minute = 0; minute < 90; minute++) act(() => jest.advanceTimersByTime(60_000))
  // The back end's clock may be a little behind.
  for (let second = 0; second < 2; second++) act(() => jest.advanceTimersByTime(1000))
  expect(refresh).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(1000))
  expect(refresh).toHaveBeenCalled()
})
