import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconDrawing, type IconSource } from '@/design-system/icons'

export type IconSvgProps = {
  source: IconSource
  color?: ColorValue
  /** Width and height where those are not given. */
  size?: number
  width?: number
  height?: number
  style?: StyleProp<ViewStyle>
  /** Draws without the box around it; `style` then has no effect. */
  embed?: boolean
}

export function IconSvg({ source, color, size = 24, width = size, height = size, style, embed = false }: IconSvgProps) {
  const { icon } = useUnistyles().theme.color
  const drawing = <IconDrawing source={source} width={width} height={height} color={color ?? icon.primary} />

  return embed ? drawing : <View style={[styles.box, { width, height }, style]}>{drawing}</View>
}

const styles = StyleSheet.create(({ radius }) => ({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.sm },
}))
