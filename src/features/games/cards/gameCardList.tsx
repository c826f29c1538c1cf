import { useDeferredValue } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { GameV2 } from '@/store/operations/games'
import { GameCard } from './GameCard'
import type { GameCardSizeName, GameCardVariantName } from './gameCardSizes'

// What a list needs to draw games as cards. An empty entry is a game still on its way.

export type GameCardListOptions = {
  size?: GameCardSizeName
  variant?: GameCardVariantName
  hideDemo?: boolean
}
type Item = GameV2 | null | undefined

export const keyExtractor = (item: Item, index: number) => `${index}-${item?.id}`

export const renderGameCard = (game: Item, { size, variant, hideDemo }: GameCardListOptions = {}) => (
  <GameCard game={game} size={size} variant={variant} hideDemo={hideDemo} hideBadge style={styles.card} />
)

type GameCellProps = GameCardListOptions & { game: GameV2 }

/** Drawing cards would slow down fast scrolling, so a new game waits behind an empty card until there is time. */
export function GameCell({ game, ...options }: GameCellProps) {
  const drawnGame = useDeferredValue(game)
  return (
    <>
      {renderGameCard(drawnGame, options)}
      {drawnGame !== game && <View style={styles.emptyCard} />}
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
