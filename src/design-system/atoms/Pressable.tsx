import type { ComponentProps } from 'react'
import { Platform, Pressable as NativePressable, type StyleProp, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { notePress } from '@/design-system/PressShield'
import { keyPress } from '@/platform/keyPress'

export type PressableProps = Omit<ComponentProps<typeof NativePressable>, 'style'> & { style?: StyleProp<ViewStyle> }

/** The touch area of every control: a press fades it slightly. */
export function Pressable({ style, onPress, ...rest }: PressableProps) {
  // Only fingers need it: what it does stands inside it as a control of its own.
  const isPlainArea = rest.accessible === false && (!rest.role || rest.role === 'none')
  return (
    <NativePressable
      {...keyPress.control}
      {...(isPlainArea && { tabIndex: -1 })}
      {...rest}
      {...getBrowserState(rest)}
      onPress={onPress && notePress(onPress)}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  )
}

/** A button that is on is selected or checked for a phone's screen reader, and pressed for a browser's. */
function getBrowserState({ role, 'aria-selected': isSelected, 'aria-checked': isOn = isSelected }: PressableProps) {
  if (Platform.OS !== 'web' || role !== 'button' || isOn === undefined) return undefined
  return { 'aria-selected': undefined, 'aria-checked': undefined, 'aria-pressed': isOn }
}

const styles = StyleSheet.create(({ opacity }) => ({ pressed: { opacity: opacity.default / 100 } }))
