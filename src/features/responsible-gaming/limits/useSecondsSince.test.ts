import { renderHook } from '@testing-library/react-native'
import { useSecondsSince } from './useSecondsSince'

test('the clock of the phone, set back by an hour, adds nothing to the time played', () => {
  const now = Date.now()
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now)
  const { result, rerender } = renderHook(useSecondsSince, { initialProps: now - 60_000 })
  expect(result.current).toBe(60)

  clock.mockReturnValue(now - 3_600_000)
  rerender(now - 3_600_000)
  expect(result.current).toBe(0)
  clock.mockRestore()
})
