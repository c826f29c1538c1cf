import { act, renderHook } from '@testing-library/react-native'
import { reportActivity } from '@/core/session/presence/playerActivity'
import { useIsWatched } from './useIsWatched'

let mockIsInFront = true
jest.mock('./useIsInFront', () => ({ useIsInFront: () => mockIsInFront }))

test('nobody looks at a covered screen, nor for long after the last touch', () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook(useIsWatched)
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))
  pass(29)
  act(reportActivity)
  pass(29)
  expect(result.current).toBe(true)
  pass(1)
  expect(result.current).toBe(false)
  act(reportActivity)
  expect(result.current).toBe(true)

  mockIsInFront = false
  rerender({})
  expect(result.current).toBe(false)
  pass(60)
  mockIsInFront = true
  rerender({})
  expect(result.current).toBe(true)
})
