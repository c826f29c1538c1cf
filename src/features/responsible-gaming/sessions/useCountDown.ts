import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

/** Ten seconds until the end; they stand still while another screen covers this one, or there is nothing to see yet. */
export function useCountDown(onEnd: () => void, isRunning = true) {
  const [seconds, setSeconds] = useState(10)
  const isFocused = useIsFocused()
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    if (!isFocused || !isRunning) return undefined
    const timer = setInterval(() => setSeconds(left => Math.max(left - 1, 0)), 1000)
    return () => clearInterval(timer)
  }, [isFocused, isRunning])
  useEffect(() => {
    if (seconds === 0) end()
  }, [seconds])
  return seconds
}
