import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Pressable } from './Pressable'

const ANIMATION_DURATION = 200
const TIMING = { duration: ANIMATION_DURATION, easing: Easing.inOut(Easing.cubic) }

const TRACK_WIDTH = 48
const THUMB_SIZE = 16
const THUMB_PADDING = 4
const BORDER_WIDTH = 1
const THUMB_ON = TRACK_WIDTH - THUMB_SIZE - THUMB_PADDING - BORDER_WIDTH

type SwitchProps = {
  value: boolean
  onChange: (value: boolean) => void
  disabled?: boolean
  accessibilityLabel?: string
  testID?: string
}

export function Switch({ value, onChange, disabled = false, ...rest }: SwitchProps) {
  const { surface } = useUnistyles().theme.color
  const fill = value ? surface['success-primary'] : surface['elevation-05']
  const trackColor = disabled ? surface.action.disabled : fill
  const thumbOffset = value ? THUMB_ON : THUMB_PADDING

  const trackStyle = useAnimatedStyle(() => ({ backgroundColor: withTiming(trackColor, TIMING) }))
  const thumbStyle = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(thumbOffset, TIMING) }] }))

  return (
    <Pressable
      {...rest}
      role="button"
      aria-checked={value}
      hitSlop={8}
      disabled={disabled}
      onPress={() => onChange(!value)}
      style={styles.touchArea}
    >
      <Animated.View style={[styles.track, trackStyle]}>
        <Animated.View style={[styles.thumb, thumbStyle]} />
      </Animated.View>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color, radius, shadows }) => ({
  touchArea: { width: TRACK_WIDTH, borderRadius: radius.full },
  track: {
    width: TRACK_WIDTH,
    height: 24,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.full,
    borderWidth: BORDER_WIDTH,
    borderColor: color.border.tertiary,
  },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: radius.full,
    backgroundColor: color.surface['white-constant'],
    ...shadows.default,
  },
}))
