import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { LinearGradient } from '@/design-system/atoms/LinearGradient'
import { Typography } from '@/design-system/atoms/Typography'

/** A day among the matches, with how many it has. */
export const SportEventDayHeader = ({ label, count }: { label: string; count: number }) => (
  <SportEventDayHeaderRow count={<Typography.Subtitle1 style={styles.text}>{count}</Typography.Subtitle1>}>
    <Typography.Subtitle1 role="heading" style={styles.text}>
      {label}
    </Typography.Subtitle1>
  </SportEventDayHeaderRow>
)

export const SportEventDayHeaderRow = ({ children, count }: { children: ReactNode; count?: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.accent}>
      <LinearGradient type="brand" />
    </View>
    <View style={styles.label}>{children}</View>
    <View style={styles.count}>{count}</View>
  </View>
)

const styles = StyleSheet.create(({ color: { surface }, radius, spacing: { gridSize } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(1.5),
    marginHorizontal: gridSize(2),
    paddingTop: gridSize(2),
    paddingBottom: gridSize(),
  },
  accent: { overflow: 'hidden', width: 3, height: gridSize(2.5), borderRadius: radius.sm },
  label: { flex: 1 },
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: gridSize(4),
    height: gridSize(3),
    paddingHorizontal: gridSize(),
    borderRadius: radius.full,
    backgroundColor: surface['main-primary'],
  },
  text: { fontWeight: 'bold' },
}))
