import { useEffect, useEffectEvent } from 'react'
import { useOwnScreen } from '@/core/screens/useOwnScreen'

/** Closes the calling screen once it has lost its point, such as a question to a player who has been logged out. */
export function useCloseWhen(isPointless: boolean) {
  const { close } = useOwnScreen()
  const leave = useEffectEvent(close)
  useEffect(() => {
    if (isPointless) leave()
  }, [isPointless])
}
