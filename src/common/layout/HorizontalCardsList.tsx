import { FlashList, type FlashListProps } from '@shopify/flash-list'
import { type ComponentType, memo } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, withUnistyles } from 'react-native-unistyles'

const List = withUnistyles(FlashList)

/** Keeps the row at its start when games move to the front. By default the list would follow the cards in view. */
const KEEP_OFFSET = { disabled: true }

/** Less than a long list needs: rows move slowly, and a page has many of them to draw at once. */
const DRAW_DISTANCE = 100

/** A row of cards that scrolls sideways; each card brings a margin of one grid unit at its sides. */
export const HorizontalCardsList = memo(function HorizontalCardsList<Item>({
  contentContainerStyle,
  ...rest
}: FlashListProps<Item>) {
  const { left, right } = useSafeAreaInsets()
  const ThemedList = List as unknown as ComponentType<FlashListProps<Item>>
  return (
    <ThemedList
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      maintainVisibleContentPosition={KEEP_OFFSET}
      drawDistance={DRAW_DISTANCE}
      {...rest}
      contentContainerStyle={[styles.content(left, right), contentContainerStyle]}
    />
  )
}) as <Item>(props: FlashListProps<Item>) => React.JSX.Element

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // Above and below there is room for the shadows of the cards.
  content: (left: number, right: number) => ({
    paddingLeft: gridSize() + left,
    paddingRight: gridSize() + right,
    paddingVertical: gridSize(),
  }),
}))
