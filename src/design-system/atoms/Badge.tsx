import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from './Typography'

/** A round marker with room for one character; an empty label makes a plain dot. */
export function Badge({ label, containerStyle }: { label: string; containerStyle?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.badge, containerStyle]}>
      <Typography.Subtitle2 style={styles.label}>{label}</Typography.Subtitle2>
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: gridSize(2),
    height: gridSize(2),
    borderRadius: radius.full,
    backgroundColor: color.surface.action['active-default'],
  },
  label: { color: color.text.action['on-active'], fontWeight: '600', textAlign: 'center' },
}))
