import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { type ListRows, useListRows } from '@/common/reads/useListRows'
import { useGradualCount } from './useGradualCount'

/** Fills the window of a phone and most of a tablet's. */
const FIRST = 12

type CardRowsProps<Item> = ListRows<Item> & { header?: ReactNode; numColumns?: number }

/** A list of cards, each with a margin of its own, in a page that scrolls by itself. */
export function CardRows<Item>({ header, numColumns, ...rows }: CardRowsProps<Item>) {
  const { left, right } = useSafeAreaInsets()
  const { data, keyExtractor, renderItem, ListEmptyComponent } = useListRows(rows)
  const count = useGradualCount(data.length, { first: FIRST, step: FIRST })
  return (
    <View style={styles.grid(left, right)}>
      {header}
      {!data.length && ListEmptyComponent}
      <View style={styles.cards}>
        {data.slice(0, count).map((item, index) => (
          <View key={keyExtractor(item, index)} style={numColumns !== undefined && styles.cell(numColumns)}>
            {renderItem({ item })}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  grid: (left: number, right: number) => ({
    paddingVertical: gridSize(),
    paddingLeft: gridSize() + left,
    paddingRight: gridSize() + right,
  }),
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: (numColumns: number) => ({ width: `${100 / numColumns}%` }),
}))
