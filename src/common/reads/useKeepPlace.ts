import type { FlashListRef } from '@shopify/flash-list'
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react'

/**
 * Keeps what the player reads in sight, also when the device is turned and the list gets other columns. A list whose
 * beginning is in sight stays there, so that what has come in above the first entry shows.
 */
export function useKeepPlace<Item>(numColumns: number, data: unknown, ref?: Ref<FlashListRef<Item>>) {
  const list = useRef<FlashListRef<Item>>(null)
  const firstInSight = useRef(0)
  useImperativeHandle(ref, () => list.current!)

  useLayoutEffect(() => {
    const { current } = list
    if (firstInSight.current > 0) void current?.scrollToIndex({ index: firstInSight.current, animated: false })
    return () => {
      // The list still has its old columns here.
      firstInSight.current = current?.getLayout(0) ? current.getFirstVisibleIndex() : 0
    }
  }, [numColumns])

  useLayoutEffect(() => {
    const { current } = list
    return () => {
      // The library follows the first entry in sight, unless it expects an animation.
      if (current && current.getAbsoluteLastScrollOffset() <= current.getFirstItemOffset())
        current.prepareForLayoutAnimationRender()
    }
  }, [data])

  return list
}
