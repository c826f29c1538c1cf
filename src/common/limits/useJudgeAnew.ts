import { useEffect, useRef } from 'react'
import { useAction } from '@/base/useAction'
import { refreshLimitsInForce } from '@/core/reading/refreshes'
import { useTermsAsShown } from '@/core/reading/useFreshTerms'

/**
 * Judges entered limits by those that are in force now, which another device may have changed. Where these aren't the ones
 * on screen, the player looks at them first: a lower limit may have become a higher one.
 */
export function useJudgeAnew(inForce: unknown, entered: object, judge: () => unknown) {
  const areLimitsAsShown = useTermsAsShown(inForce, refreshLimitsInForce)
  // The rules of the last drawing know what has just been read.
  const latest = useRef({ entered, judge })
  useEffect(() => {
    latest.current = { entered, judge }
  })
  const { run, isRunning } = useAction({
    run: areLimitsAsShown,
    onError: () => {},
    onSuccessInFront(isAsShown) {
      // Nobody has pressed for what was typed meanwhile.
      if (isAsShown && latest.current.entered === entered) latest.current.judge()
    },
  })
  // An empty form needs no limits to be told so.
  const isEmpty = Object.values(entered).every(value => value === undefined)
  return { judge: () => (isEmpty ? judge() : run()), isJudging: isRunning }
}
