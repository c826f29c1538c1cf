import type { ComponentProps, ComponentType } from 'react'
import { Text, type TextStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useHeading } from '@/design-system/hooks/useHeading'
import { notePress } from '@/design-system/PressShield'
import { keyPress } from '@/platform/keyPress'
import { FontStylesV2 } from '@/theme'

export type TypographyProps = ComponentProps<typeof Text> & { type?: 'primary' | 'secondary' | 'tertiary' }

function Heading(props: ComponentProps<typeof Text>) {
  useHeading(props.children)
  return <Text {...props} />
}

function createText([name, fontStyle]: [string, TextStyle]) {
  function StyledText({ type = 'primary', style, onPress, ...rest }: TypographyProps) {
    const press = onPress && { ...keyPress.text, onPress: notePress(onPress) }
    const Element = rest.role === 'heading' ? Heading : Text
    return <Element {...press} {...rest} allowFontScaling={false} style={[fontStyle, styles[type], style]} />
  }
  StyledText.displayName = name
  return [name, StyledText]
}

const styles = StyleSheet.create(({ color: { text } }) => ({
  primary: { color: text.primary },
  secondary: { color: text.secondary },
  tertiary: { color: text.tertiary },
}))

/** One text element for each style of a table. */
export const createTexts = <Name extends string>(fontStyles: Record<Name, TextStyle>) =>
  Object.fromEntries(Object.entries<TextStyle>(fontStyles).map(createText)) as Record<
    Name,
    ComponentType<TypographyProps>
  >

/** Text in the styles of the tenant's own type scale, such as `Typography.Display1`. */
export const Typography = createTexts(FontStylesV2)
