import type { FlashListRef } from '@shopify/flash-list'
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react'

/** Keeps the first entry in sight when the device is turned and the list gets other columns. */
export function useKeepPlace<Item>(numColumns: number, ref?: Ref<FlashListRef<Item>>) {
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

  return list
}
