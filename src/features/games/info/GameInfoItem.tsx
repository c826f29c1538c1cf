import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

/** One fact about a game. */
export const GameInfoItem = ({ label, children }: { label?: string; children?: ReactNode }) => (
  <View style={styles.item}>
    {label ? (
      <Typography.Subtitle2 numberOfLines={1} style={styles.label}>
        {label}
      </Typography.Subtitle2>
    ) : (
      children
    )}
  </View>
)

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
    borderRadius: radius.stamp,
    backgroundColor: color.surface.secondary,
  },
  label: { textAlign: 'center' },
}))
