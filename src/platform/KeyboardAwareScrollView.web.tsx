import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'

/**
 * The browser itself scrolls the focused field into view. It tells of no drags, so a turn of the wheel or a moving
 * finger counts as one.
 */
export function KeyboardAwareScrollView({ onScrollBeginDrag, ...rest }: ComponentProps<typeof ScrollView>) {
  const drags: object = { onWheel: onScrollBeginDrag, onTouchMove: onScrollBeginDrag }
  return <ScrollView {...rest} {...(onScrollBeginDrag && drags)} />
}
