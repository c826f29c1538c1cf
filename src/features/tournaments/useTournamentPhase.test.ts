import { act, renderHook } from '@testing-library/react-native'
import { useTournamentsNow } from './useTournamentPhase'

test('the time moves on when a tournament starts or ends, and only then', () => {
  jest.useFakeTimers({ now: 0 })
  const schedules = [
    { start: 20, end: 30 },
    { start: 10, end: 9_000_000 },
  ]
  const times: number[] = []
  renderHook(() => times.push(useTournamentsNow(schedules)))
  for (let second = 0; second < 40; second++) act(() => jest.advanceTimersByTime(1000))
  expect(times).toEqual([0, 10_000, 20_000, 30_000])
})
