import { useEffect, useRef } from 'react'

/** The value of the previous render; nothing on the first one. */
export function usePrevious<Value>(value: Value) {
  const previous = useRef<Value>(undefined)
  useEffect(() => {
    previous.current = value
  })
  // oxlint-disable-next-line react/refs -- what an earlier render left is all that is asked for
  return previous.current
}
