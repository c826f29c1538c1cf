import type { ComponentProps } from 'react'
import { Pressable as NativePressable, type StyleProp, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

export type PressableProps = Omit<ComponentProps<typeof NativePressable>, 'style'> & { style?: StyleProp<ViewStyle> }

/** The touch area of every control: a press fades it slightly, keyboard focus draws a ring around it. */
export function Pressable({ style, ...rest }: PressableProps) {
  return <NativePressable {...rest} style={({ pressed }) => [styles.focusRing, style, pressed && styles.pressed]} />
}

const styles = StyleSheet.create(({ color, opacity }) => ({
  pressed: { opacity: opacity.default / 100 },
  focusRing: {
    _web: { '_focus-visible': { outlineColor: color.focus, outlineOffset: 2, outlineStyle: 'solid', outlineWidth: 2 } },
  },
}))
