import { useRef } from 'react'

/** For the scroll view around the missions: spread `onDrag` into it. A finger that lands on an animation while the player scrolls is no press. */
export function useIsDragging() {
  const isDragging = useRef(false)
  const set = (value: boolean) => () => {
    isDragging.current = value
  }
  return {
    getIsDragging: () => isDragging.current,
    onDrag: { onScrollBeginDrag: set(true), onScrollEndDrag: set(false) },
  }
}
