import { useEffect, useRef, useState } from 'react'

const RESUME_AFTER_MS = 1000

/** Tells whether the player is holding something, or has let go of it less than a second ago. */
export function useHold() {
  const [isHeld, setIsHeld] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  function hold() {
    clearTimeout(timer.current)
    setIsHeld(true)
  }
  function release() {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setIsHeld(false), RESUME_AFTER_MS)
  }
  return { isHeld, hold, release }
}
