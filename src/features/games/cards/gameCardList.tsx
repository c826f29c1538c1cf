import { useDeferredValue } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { GameV2 } from '@/store/records/games'
import { GameCard } from './GameCard'
import { type GameCardSizeName, type GameCardVariantName, toGameCardVariant } from './gameCardSizes'
import { isGame } from './isGame'

// What a virtualised list needs to draw games as cards. An empty entry is a game still on its way.

/** The extra data of such a list: keep the object as long as nothing in it changes. */
export type GameCardListOptions = {
  size?: GameCardSizeName
  variant?: GameCardVariantName
  hideDemo?: boolean
}
type Item = GameV2 | null | undefined

export const keyExtractor = (item: Item, index: number) => `${index}-${item?.id}`

/** Cards and placeholders of each shape are recycled apart. */
export const getItemType = (item: Item, _index: number, options?: GameCardListOptions) =>
  toGameCardVariant(options?.variant) + (isGame(item) ? '' : '-content-loader')

export const renderGameCard = (game: Item, { size, variant, hideDemo }: GameCardListOptions = {}) => (
  <GameCard game={game} size={size} variant={variant} hideDemo={hideDemo} hideBadge style={styles.card} />
)

export const renderItem = (cell: CellProps) => <Cell {...cell} />

type CellProps = { item: Item; extraData?: GameCardListOptions }

/** While the list flies past, the frames belong to the scrolling: a new game waits behind an empty card for a free moment. */
function Cell({ item, extraData }: CellProps) {
  const drawnItem = useDeferredValue(item)
  return (
    <>
      {renderGameCard(drawnItem, extraData)}
      {drawnItem !== item && <View style={styles.emptyCard} />}
    </>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  card: { margin: gridSize() },
  emptyCard: {
    position: 'absolute',
    inset: gridSize(),
    borderRadius: radius.brand,
    backgroundColor: placeholder,
  },
}))
