import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

/** An element by name, with its states side by side or, as a column, one below the other. */
export function Example({ name, column = false, children }: { name: string; column?: boolean; children: ReactNode }) {
  return (
    <View style={styles.example}>
      <Typography.Subtitle1 type="secondary" style={styles.name}>
        {name}
      </Typography.Subtitle1>
      <View style={column ? styles.column : styles.row}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  example: {
    gap: gridSize(),
    paddingVertical: gridSize(2),
    borderTopWidth: 1,
    borderColor: color.border['divider-light'],
  },
  name: { fontWeight: 'bold' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: gridSize(2) },
  column: { gap: gridSize(2) },
}))
