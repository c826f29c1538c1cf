import type { ComponentProps } from 'react'
import { Pressable as NativePressable, type StyleProp, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

export type PressableProps = Omit<ComponentProps<typeof NativePressable>, 'style'> & { style?: StyleProp<ViewStyle> }

/** The touch area of every control: a press fades it slightly. */
export function Pressable({ style, ...rest }: PressableProps) {
  return <NativePressable {...rest} style={({ pressed }) => [style, pressed && styles.pressed]} />
}

const styles = StyleSheet.create(({ opacity }) => ({ pressed: { opacity: opacity.default / 100 } }))
