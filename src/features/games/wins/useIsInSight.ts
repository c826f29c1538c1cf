import { type RefObject, useEffect, useState } from 'react'
import { useWindowDimensions, type View } from 'react-native'

const INTERVAL_MS = 500

/**
 * Whether a view lies inside the window, at least in part. A phone doesn't tell when a view scrolls out of it, so the
 * view is measured now and then, and only while `isWatching`.
 */
export function useIsInSight(view: RefObject<View | null>, isWatching: boolean) {
  const [isInSight, setIsInSight] = useState(false)
  const windowHeight = useWindowDimensions().height

  useEffect(() => {
    if (!isWatching) return
    const measure = () =>
      view.current?.measureInWindow((_left, top, _width, height) =>
        setIsInSight(top < windowHeight && top + height > 0),
      )
    measure()
    const timer = setInterval(measure, INTERVAL_MS)
    return () => clearInterval(timer)
  }, [view, isWatching, windowHeight])

  return isInSight
}
