import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { JackpotBanner } from '@/features/jackpots/JackpotBanner'
import type { GameV2 } from '@/store/operations/games'
import { GameCardFacts } from './GameCardFacts'
import { GameCardMedia } from './GameCardMedia'
import { useOpenGameInfo } from './useOpenGameInfo'

export const MEDIA_SIZE_DEFAULT = 148
export const MEDIA_SIZE_MINI = 84

/** On the narrowest phones the picture leaves some of its room to the facts. */
export function useMediaSize(mini: boolean) {
  const { width } = useWindowDimensions()
  return mini ? MEDIA_SIZE_MINI : Math.min(MEDIA_SIZE_DEFAULT, Math.floor(width * 0.4))
}

type GameCardDetailedSquareProps = {
  game: GameV2
  hideDemo?: boolean
  mini?: boolean
  style?: StyleProp<ViewStyle>
}

/** A card that fills a whole row, with facts about the game beside its picture. */
export function GameCardDetailedSquare({ game, hideDemo, mini = false, style }: GameCardDetailedSquareProps) {
  const openGameInfo = useOpenGameInfo(game, hideDemo)
  const size = useMediaSize(mini)

  return (
    <Pressable role="button" onPress={openGameInfo} style={[styles.row, style]}>
      <Card style={{ width: size, height: size }}>
        <GameCardMedia images={game.imagesV2} variant="square" width={size} height={size} />
        {game.hasJackpot && <JackpotBanner id={game.id} style={styles.jackpot} />}
      </Card>
      <View style={styles.texts}>
        <Typography.Display6 numberOfLines={1}>{game.name}</Typography.Display6>
        <Typography.Subtitle1 type="secondary" numberOfLines={1} style={styles.studio}>
          {game.gameStudio?.name}
        </Typography.Subtitle1>
        <GameCardFacts facts={game.activeConfiguration} mini={mini} />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row' },
  jackpot: { position: 'absolute', bottom: 0 },
  texts: { flex: 1, marginLeft: gridSize(1.5) },
  studio: { marginTop: gridSize(0.25), fontWeight: '300' },
}))
