import { useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Whether the block that ends a scrolling page can be seen, even in part. The page and the block take the handlers. */
export function useIsEndInSight() {
  const sizes = useRef({ end: 0, content: 0, window: 0, offset: 0 })
  const [isEndInSight, setIsEndInSight] = useState(false)

  function update(change: Partial<typeof sizes.current>) {
    const { end, content, window, offset } = Object.assign(sizes.current, change)
    setIsEndInSight(offset + window > content - end)
  }
  return {
    isEndInSight,
    pageHandlers: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ window: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => update({ content }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        update({ offset: nativeEvent.contentOffset.y }),
      // Android drops the last of events that are further apart, and with it the end.
      scrollEventThrottle: 16,
    },
    onEndLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ end: nativeEvent.layout.height }),
  }
}
