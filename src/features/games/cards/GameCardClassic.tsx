import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { JackpotBanner } from '@/features/jackpots/JackpotBanner'
import type { GameV2 } from '@/store/operations/games'
import { GameCardMedia } from './GameCardMedia'
import { useOpenGameInfo } from './useOpenGameInfo'

type GameCardClassicProps = {
  game: GameV2
  width: number
  height: number
  hideDemo?: boolean
  style?: StyleProp<ViewStyle>
}

/** A wide picture with the names on the card itself. */
export const GameCardClassic = memo(function GameCardClassic({
  game,
  width,
  height,
  hideDemo,
  style,
}: GameCardClassicProps) {
  const openGameInfo = useOpenGameInfo(game, hideDemo)
  return (
    <Card
      accessible={false}
      testID="GameCardClassic"
      onPress={openGameInfo}
      style={style}
      contentContainerStyle={{ width }}
    >
      <View style={styles.media}>
        <GameCardMedia images={game.imagesV2} variant="horizontal" width={width} height={height} />
        {game.hasJackpot && <JackpotBanner id={game.id} style={styles.jackpot} />}
      </View>
      <View style={styles.names}>
        <Text.CaptionBold numberOfLines={1} testID="GameCardClassicGameName">
          {game.name}
        </Text.CaptionBold>
        <Text.Caption numberOfLines={1} style={styles.studio}>
          {game.gameStudio?.name}
        </Text.Caption>
      </View>
    </Card>
  )
})

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  media: { overflow: 'hidden' },
  jackpot: { position: 'absolute', bottom: 0 },
  names: { marginHorizontal: gridSize(), marginVertical: gridSize(0.5) },
  studio: { color: color.text.secondary },
}))
