import type { ReactNode, Ref } from 'react'
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native'
import Swipeable, { SwipeDirection, type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import type { IconSource } from '@/design-system/icons'

export type SwipeAction = {
  icon: IconSource
  tintColor?: ColorValue
  backgroundColor?: ColorValue
  borderRadius?: number
  onSwipe: () => void
}

type SwipeableItemProps = {
  /** Closes the row: it stays open after its action. */
  ref?: Ref<SwipeableMethods>
  children: ReactNode
  leftAction?: SwipeAction
  rightAction?: SwipeAction
  containerStyle?: StyleProp<ViewStyle>
}

/** A row that uncovers an action when it is swiped sideways, and runs it when it opens. */
export function SwipeableItem({ ref, children, leftAction, rightAction, containerStyle }: SwipeableItemProps) {
  if (!leftAction && !rightAction) return children

  return (
    <Swipeable
      ref={ref}
      containerStyle={[styles.row, containerStyle]}
      enableTrackpadTwoFingerGesture
      renderLeftActions={leftAction && ((_, drag) => <ActionPanel {...leftAction} drag={drag} side="left" />)}
      renderRightActions={rightAction && ((_, drag) => <ActionPanel {...rightAction} drag={drag} side="right" />)}
      // The direction is that of the finger: to the right it uncovers the action on the left.
      onSwipeableOpen={direction => (direction === SwipeDirection.RIGHT ? leftAction : rightAction)?.onSwipe()}
    >
      {children}
    </Swipeable>
  )
}

/** The icon appears between these distances, in points. */
const ICON_APPEARS = [20, 80]

type ActionPanelProps = Omit<SwipeAction, 'onSwipe'> & { drag: SharedValue<number>; side: 'left' | 'right' }

function ActionPanel({ icon, tintColor, backgroundColor, borderRadius, drag, side }: ActionPanelProps) {
  const iconStyle = useAnimatedStyle(() => {
    const progress = interpolate(Math.abs(drag.get()), ICON_APPEARS, [0, 1], Extrapolation.CLAMP)
    return { opacity: progress, transform: [{ scale: progress }] }
  })

  return (
    <View style={[styles.panel, styles[side], { backgroundColor, borderRadius }]}>
      <Animated.View style={iconStyle}>
        <IconSvg source={icon} color={tintColor} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // The shadow of a card lies outside the row.
  row: { overflow: 'visible' },
  panel: { flex: 1, justifyContent: 'center' },
  left: { alignItems: 'flex-start', paddingLeft: gridSize(2) },
  right: { alignItems: 'flex-end', paddingRight: gridSize(2) },
}))
