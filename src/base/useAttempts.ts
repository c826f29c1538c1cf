import { useEffect, useRef } from 'react'

/**
 * Numbers the attempts of a flow that waits for outside answers: `const isCurrent = begin()`. Once a later attempt has
 * begun or the screen has gone, `isCurrent()` is false and a late answer counts no more.
 */
export function useAttempts() {
  const last = useRef(0)
  useEffect(() => () => void last.current++, [])

  return function begin() {
    const number = ++last.current
    return () => number === last.current
  }
}
