import type { ComponentProps, ComponentType } from 'react'
import { Text, type TextStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FontStylesV2, type TypeStyle } from '@/theme'

export type TypographyProps = ComponentProps<typeof Text> & { type?: 'primary' | 'secondary' | 'tertiary' }

function createTypography(name: string, fontStyle: TextStyle) {
  function TypographyText({ type = 'primary', style, ...rest }: TypographyProps) {
    return <Text {...rest} allowFontScaling={false} style={[fontStyle, styles[type], style]} />
  }
  TypographyText.displayName = `Typography.${name}`
  return TypographyText
}

const styles = StyleSheet.create(({ color: { text } }) => ({
  primary: { color: text.primary },
  secondary: { color: text.secondary },
  tertiary: { color: text.tertiary },
}))

/** One text element per style of the tenant's type scale, such as `Typography.Display1`. */
export const Typography = Object.fromEntries(
  Object.entries(FontStylesV2).map(([name, fontStyle]) => [name, createTypography(name, fontStyle)]),
) as Record<TypeStyle, ComponentType<TypographyProps>>
