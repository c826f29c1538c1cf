import { renderHook } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useGamingSessionNotifications } from './useGamingSessionNotifications'

const START = 1_800_000_000
const mockSession = {
  startTime: START,
  endTime: START + 3600,
  notificationPeriod: 300,
  amountBet: 0,
  amountWon: 0,
  now: 0,
  readAtMs: Date.now(),
}
jest.mock('@/common/gaming-session/usePollCurrentGamingSession', () => ({
  usePollCurrentGamingSession: () => ({ ...mockSession }),
}))

test('how long the session has lasted is told once the player has said that he is still there', () => {
  const getRoute = jest.spyOn(navigationRef, 'getCurrentRoute')
  const showAt = (second: number, isAsked = false) => {
    getRoute.mockReturnValue(isAsked ? ({ name: 'InactivityFormSheet' } as never) : undefined)
    mockSession.now = (START + second) * 1000
  }
  const countToasts = () => useToasts.getState().toasts.length

  showAt(0)
  const { rerender } = renderHook(() => useGamingSessionNotifications())
  showAt(301, true)
  rerender({})
  expect(countToasts()).toBe(0)
  showAt(310)
  rerender({})
  expect(countToasts()).toBe(1)
})
