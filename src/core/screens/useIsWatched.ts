import { useEffect, useState } from 'react'
import { onActivity } from '@/core/session/presence/playerActivity'
import { useIsInFront } from './useIsInFront'

/** For this long after a touch, the player is assumed to be looking at the screen. */
const REST_AFTER_MS = 30_000

/** Whether this screen is in front and somebody is likely to look at it. What moves by itself rests meanwhile, as each picture costs power. */
export function useIsWatched() {
  const isInFront = useIsInFront()
  const [isResting, setIsResting] = useState(false)

  useEffect(() => {
    if (!isInFront) return
    let timer: ReturnType<typeof setTimeout>
    function restart() {
      clearTimeout(timer)
      setIsResting(false)
      timer = setTimeout(() => setIsResting(true), REST_AFTER_MS)
    }
    restart()
    const stop = onActivity(restart)
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [isInFront])

  return isInFront && !isResting
}
