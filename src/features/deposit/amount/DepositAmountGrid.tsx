import { Children, type ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** Amounts, or what stands for them, three in a row. */
export function DepositAmountGrid({ children }: { children: ReactNode }) {
  if (!Children.count(children)) return null
  return (
    <View style={styles.grid}>
      {Children.map(children, child => (
        <View style={styles.cell}>{child}</View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -gridSize() },
  // A little less than a third: three of them must never be wider than the row.
  cell: { width: '33.33%', padding: gridSize() },
}))
