import { useRef } from 'react'

/** For the scroll view around the missions: spread `onDrag` into it. */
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
