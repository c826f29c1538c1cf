import { NavigationContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { type Action, useAction } from './useAction'

const createAction = () => ({
  run: jest.fn(async (amount: number) => amount * 2),
  onSuccess: jest.fn(),
  onError: jest.fn(),
  onSuccessInFront: jest.fn(),
})

function render(action: Action<number, number>, isFocused = () => true) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={{ isFocused } as never}>{children}</NavigationContext>
  )
  return renderHook(() => useAction(action), { wrapper }).result
}

test('a second press waits for the first', async () => {
  const action = createAction()
  const hook = render(action)
  await act(() => Promise.all([hook.current.run(5), hook.current.run(5)]))
  expect(action.run).toHaveBeenCalledTimes(1)
  expect(action.onSuccess).toHaveBeenCalledWith(10, 5)
  expect(action.onSuccessInFront).toHaveBeenCalledTimes(1)
  expect(hook.current.isRunning).toBe(false)
})

test('after the player has left the screen only its own steps are dropped', async () => {
  const action = createAction()
  const hook = render(action, () => false)
  await act(() => hook.current.run(5))
  expect(action.onSuccess).toHaveBeenCalled()
  expect(action.onSuccessInFront).not.toHaveBeenCalled()
})

test('a guard that refuses stops it, and a failure frees it for another try', async () => {
  const refused = createAction()
  const guarded = render({ ...refused, guard: () => false })
  await act(() => guarded.current.run(5))
  expect(refused.run).not.toHaveBeenCalled()

  const failing = createAction()
  failing.run.mockRejectedValueOnce('down')
  const hook = render(failing)
  await act(() => hook.current.run(5))
  expect(failing.onError).toHaveBeenCalledWith('down', 5)
  expect(failing.onSuccess).not.toHaveBeenCalled()
  await act(() => hook.current.run(5))
  expect(failing.onSuccess).toHaveBeenCalledTimes(1)
})
