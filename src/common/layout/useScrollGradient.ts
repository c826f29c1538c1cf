import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

const MARGIN = 10

/** Whether to hint that more content follows: until the end, or the start, is in sight. */
export function useScrollGradient(atTop = false) {
  const [showGradient, setShowGradient] = useState(true)

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const distance = atTop ? contentOffset.y : contentSize.height - contentOffset.y - layoutMeasurement.height
    setShowGradient(distance > MARGIN)
  }
  return { showGradient, handleScroll }
}
