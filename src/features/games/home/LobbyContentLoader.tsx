import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { GameCardContentLoader } from '@/features/games/cards/GameCardContentLoader'
import { DEFAULT_VARIANT, getGameCardSize } from '@/features/games/cards/gameCardSizes'
import { TextBar } from '@/features/games/cards/TextBar'
import { FontStylesV2 } from '@/theme'

/** So many that the footer stays out of view. */
const rows = Array.from({ length: 4 }, (_, index) => index)

/** Rows of games that are on their way, as high as the lobby's own. */
export function LobbyContentLoader() {
  const { width } = useWindowDimensions()
  const size = getGameCardSize(DEFAULT_VARIANT, undefined, width)
  const cards = Array.from({ length: Math.ceil(width / size.width) }, (_, index) => index)

  return (
    <View aria-busy testID="LobbyContentLoader" style={styles.rows}>
      {rows.map(row => (
        <View key={row}>
          <TextBar font={FontStylesV2.Display5} width="40%" />
          <View style={styles.cards}>
            {cards.map(card => (
              <GameCardContentLoader key={card} variant={DEFAULT_VARIANT} {...size} />
            ))}
          </View>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  rows: { gap: gridSize(), overflow: 'hidden', paddingTop: gridSize(2), paddingLeft: gridSize(2) },
  cards: { flexDirection: 'row', gap: gridSize(2), paddingVertical: gridSize() },
}))
