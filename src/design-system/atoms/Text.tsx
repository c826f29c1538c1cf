import type { ComponentProps, ComponentType } from 'react'
import { Text as NativeText, type TextStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FontStyles, type FontType } from '@/theme'

type TextProps = ComponentProps<typeof NativeText>

function createText(name: string, fontStyle: TextStyle) {
  function StyledText({ style, ...rest }: TextProps) {
    return <NativeText {...rest} allowFontScaling={false} style={[fontStyle, styles.text, style]} />
  }
  StyledText.displayName = `Text.${name}`
  return StyledText
}

const styles = StyleSheet.create(({ color }) => ({ text: { color: color.text.primary } }))

/** The older text elements, such as `Text.Body2`. New screens use `Typography`. */
export const Text = Object.fromEntries(
  Object.entries(FontStyles).map(([name, fontStyle]) => [name, createText(name, fontStyle)]),
) as Record<FontType, ComponentType<TextProps>>
