import { NavigationContext } from '@react-navigation/native'
import { use, useRef, useState } from 'react'

export type Action<Input, Result> = {
  /** Whether it may run now: a login, a promotion that is not frozen. The guard itself tells the player why not. */
  guard?: () => boolean | Promise<boolean>
  run: (input: Input) => Promise<Result>
  /** Refreshes and the toast: they happen even if the player has left the screen. */
  onSuccess?: (result: Result, input: Input) => unknown
  onError: (error: unknown, input: Input) => unknown
  /** Steps of the screen, such as going back: only while it is still in front. */
  onSuccessInFront?: (result: Result, input: Input) => unknown
}

async function perform<Input, Result>(action: Action<Input, Result>, input: Input, isInFront: () => boolean) {
  if (action.guard && !(await action.guard())) return
  let result: Result
  try {
    result = await action.run(input)
  } catch (error) {
    await action.onError(error, input)
    return
  }
  await action.onSuccess?.(result, input)
  if (isInFront()) action.onSuccessInFront?.(result, input)
}

/** One way to run what a player starts by a press: a second press does nothing until the first one is done. */
export function useAction<Result, Input = void>(action: Action<Input, Result>) {
  const navigation = use(NavigationContext)
  const isLocked = useRef(false)
  const [isRunning, setIsRunning] = useState(false)

  async function run(input: Input) {
    if (isLocked.current) return
    isLocked.current = true
    setIsRunning(true)
    await perform(action, input, () => navigation?.isFocused() ?? true).finally(() => {
      isLocked.current = false
      setIsRunning(false)
    })
  }
  return { run, isRunning }
}
