import { useEffect, useState } from 'react'

/** A copy of the value that follows once the value has rested for the delay. */
export function useDebounceValue<Value>(value: Value, delayMs = 300) {
  const [debouncedValue, setDebouncedValue] = useState(value)

  useEffect(() => {
    const timer = setTimeout(() => setDebouncedValue(() => value), delayMs)
    return () => clearTimeout(timer)
  }, [value, delayMs])

  return debouncedValue
}
