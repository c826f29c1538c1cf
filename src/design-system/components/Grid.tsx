import { Children, isValidElement, type ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

type GridProps = {
  /** In points; the cells grow from here to fill the row. */
  minItemWidth: number
  gap?: number
  children?: ReactNode
}

/** A wrapping grid of equal cells. */
export function Grid({ minItemWidth, gap = 16, children }: GridProps) {
  const { width } = useWindowDimensions()
  const items = Children.toArray(children).filter(isValidElement)
  if (!items.length) return null

  const cellWidth = minItemWidth + gap
  const numColumns = Math.floor((width + gap) / cellWidth)
  // Empty cells end the last row, so that its items keep the width of those above.
  const fillers = Array.from({ length: Math.max(numColumns - 1, 0) }, (_, index) => `filler-${index}`)

  return (
    <View style={[styles.grid, { margin: -gap / 2 }]}>
      {items.map(item => (
        <View key={item.key} style={[styles.cell, { flexBasis: cellWidth, padding: gap / 2 }]}>
          {item}
        </View>
      ))}
      {fillers.map(key => (
        <View key={key} style={[styles.cell, { flexBasis: cellWidth, paddingHorizontal: gap / 2 }]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { flexGrow: 1 },
})
