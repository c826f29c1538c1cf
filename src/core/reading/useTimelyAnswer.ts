import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { AnswerOf, Read } from './Read'

const PATIENCE_MS = 3000

/**
 * An answer that the rest of a screen waits for, though not for long. One that comes later stays out until the player
 * has been elsewhere: it would push away what is about to be pressed. As long as the rest isn't known, none is late.
 */
export function useTimelyAnswer<Source extends Pick<Read<unknown>, 'data' | 'isError'>>(
  { data, isError }: Source,
  isRestKnown = true,
) {
  const isFocused = useIsFocused()
  const [wasFocused, setWasFocused] = useState(isFocused)
  const [isLate, setIsLate] = useState(false)
  const isMissing = data === undefined
  if (isMissing && isError && isRestKnown && !isLate) setIsLate(true)
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused)
    if (!isMissing) setIsLate(false)
  }

  const isAwaited = isMissing && !isLate
  useEffect(() => {
    if (!isAwaited || !isRestKnown) return
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isAwaited, isRestKnown])

  return { answer: isLate ? undefined : (data as AnswerOf<Source> | undefined), isAwaited }
}
