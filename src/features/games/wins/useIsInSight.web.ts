import { type RefObject, useEffect, useState } from 'react'
import type { View } from 'react-native'

/** Whether a view lies inside the window, at least in part. */
export function useIsInSight(view: RefObject<View | null>, isWatching: boolean) {
  const [isInSight, setIsInSight] = useState(false)

  useEffect(() => {
    const element = view.current as unknown as Element | null
    if (!isWatching || !element) return
    const observer = new IntersectionObserver(entries => setIsInSight(!!entries.at(-1)?.isIntersecting))
    observer.observe(element)
    return () => observer.disconnect()
  }, [view, isWatching])

  return isInSight
}
