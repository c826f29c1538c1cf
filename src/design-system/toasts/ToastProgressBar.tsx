import { useEffect } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { getToastColors } from './getToastColors'
import type { ToastType } from './useToasts'

type ToastProgressBarProps = {
  duration: number
  type?: ToastType
  /** A new one starts the bar afresh. */
  contentKey?: string
}

/** Empties while the toast's time runs out; a toast that stays has none. */
export function ToastProgressBar({ duration, type = 'image', contentKey }: ToastProgressBarProps) {
  const { theme } = useUnistyles()
  const { track, bar } = getToastColors(theme, type)
  const timeLeft = useSharedValue(1)

  useEffect(() => {
    timeLeft.set(1)
    timeLeft.set(withTiming(0, { duration }))
  }, [timeLeft, duration, contentKey])

  const width = useAnimatedStyle(() => ({ width: `${timeLeft.get() * 100}%` }))

  if (!duration) return null
  return (
    <View style={[styles.track, { backgroundColor: track }]}>
      <Animated.View style={[styles.bar, { backgroundColor: bar }, width]} />
    </View>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  track: { height: gridSize() },
  bar: { height: gridSize(), borderTopRightRadius: radius.full, borderBottomRightRadius: radius.full },
}))
