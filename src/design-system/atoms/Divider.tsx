import { View, type ViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

type DividerProps = ViewProps & { direction?: 'Horizontal' | 'Vertical' | 'horizontal' | 'vertical' }

/** A line of one point; its length comes from the parent or from `style`. */
export function Divider({ direction = 'Horizontal', style, ...rest }: DividerProps) {
  const isVertical = direction === 'Vertical' || direction === 'vertical'
  return <View {...rest} style={[styles.line, isVertical ? styles.vertical : styles.horizontal, style]} />
}

const styles = StyleSheet.create(({ color }) => ({
  line: { borderColor: color.border['divider-light'] },
  horizontal: { borderBottomWidth: 1 },
  vertical: { borderRightWidth: 1 },
}))
