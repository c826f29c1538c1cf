import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from './usePrompt'

test('a prompt still gets its turn after the clock of the phone was set back', () => {
  jest.useFakeTimers()
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
  const [first, second] = [jest.fn(), jest.fn()]
  askForTurn('toasts', first)
  jest.advanceTimersByTime(10)
  expect(first).toHaveBeenCalled()

  jest.setSystemTime(Date.now() - 3_600_000)
  askForTurn('toasts', second)
  jest.advanceTimersByTime(1000)
  expect(second).toHaveBeenCalled()
  jest.useRealTimers()
})
