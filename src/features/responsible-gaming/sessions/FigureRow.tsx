import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { runningDigits } from '@/theme/typography'

/** A figure of a session behind its name. */
export function FigureRow({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.row}>
      <Typography.Subtitle1 style={styles.label}>{label}</Typography.Subtitle1>
      <Typography.Subtitle1 style={styles.value}>{value}</Typography.Subtitle1>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', gap: gridSize(2) },
  label: { flex: 1 },
  value: { ...runningDigits, fontWeight: 'bold' },
}))
