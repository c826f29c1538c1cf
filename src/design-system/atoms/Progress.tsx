import { View, type ViewProps } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { type GradientType, LinearGradient } from './LinearGradient'

type ProgressProps = ViewProps & {
  /** What it is that progresses. */
  'aria-label': string
  /** From 0 to 1. */
  progress: number
  type?: 'default' | GradientType
  /** Marks on the bar, as fractions of its length. */
  stops?: readonly number[]
}

const MOVE_DURATION = 600

export function Progress({ progress, type = 'default', stops = [], style, ...rest }: ProgressProps) {
  // A share of nothing, such as 0 of a limit of 0, is no number and counts as none.
  const fraction = Math.min(Math.max(progress || 0, 0), 1)
  const length = useAnimatedStyle(() => ({ width: withTiming(`${fraction * 100}%`, { duration: MOVE_DURATION }) }))

  const bar = (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fraction * 100)}
      {...rest}
      style={[styles.bar, style]}
    >
      <Animated.View style={[styles.filled, length]}>
        <LinearGradient type={type === 'default' ? 'primary' : type} />
      </Animated.View>
    </View>
  )
  if (!stops.length) return bar

  return (
    <View style={styles.track}>
      {bar}
      {stops.map(stop => (
        <View key={stop} style={[styles.stop, stop <= fraction && styles.reachedStop, placeStop(stop)]} />
      ))}
    </View>
  )
}

const STOP_SIZE = 16

/** The first and the last stop lie flush with the ends of the bar. */
const placeStop = (stop: number) => ({ left: `${stop * 100}%`, marginLeft: -stop * STOP_SIZE }) as const

const styles = StyleSheet.create(({ color: { surface }, radius, spacing: { gridSize } }) => ({
  bar: {
    flexDirection: 'row',
    overflow: 'hidden',
    height: gridSize(),
    borderRadius: radius.full,
    backgroundColor: surface.tertiary,
  },
  filled: { backgroundColor: surface.action['primary-default'] },
  track: { justifyContent: 'center', minHeight: STOP_SIZE },
  stop: {
    position: 'absolute',
    width: STOP_SIZE,
    height: STOP_SIZE,
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: surface.root,
    backgroundColor: surface.tertiary,
  },
  reachedStop: { backgroundColor: surface.action['primary-default'] },
}))
