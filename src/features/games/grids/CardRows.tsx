import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { useGradualCount } from './useGradualCount'

/** Fills the window of a phone and most of a tablet's. */
const FIRST = 12

type CardRowsProps = { header?: ReactNode; emptyState?: ReactNode; children: ReactElement[] }

/** A grid of cards, each with a margin of its own, in a page that scrolls by itself. */
export function CardRows({ header, emptyState, children }: CardRowsProps) {
  const { left, right } = useSafeAreaInsets()
  const count = useGradualCount(children.length, { first: FIRST, step: FIRST })
  return (
    <View style={styles.grid(left, right)}>
      {header}
      {children.length ? <View style={styles.cards}>{children.slice(0, count)}</View> : emptyState}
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
}))
