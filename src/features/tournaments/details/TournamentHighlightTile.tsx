import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { GameCardMedia } from '@/features/games/cards/GameCardMedia'
import { useOpenGameInfo } from '@/features/games/cards/useOpenGameInfo'
import type { GameV2 } from '@/store/operations/games'

const PICTURE_SIZE = 120

type TournamentHighlightTileProps = { game: GameV2; title: string; value: string }

/** A game with what made it stand out. */
export const TournamentHighlightTile = ({ game, title, value }: TournamentHighlightTileProps) => (
  <Card onPress={useOpenGameInfo(game)} style={styles.tile} contentContainerStyle={styles.content}>
    <Typography.Subtitle1 style={styles.title}>{title}</Typography.Subtitle1>
    <View style={styles.picture}>
      <GameCardMedia images={game.imagesV2} variant="square" width={PICTURE_SIZE} height={PICTURE_SIZE} />
    </View>
    <View style={styles.footer}>
      <Typography.Display6 style={styles.value}>{value}</Typography.Display6>
    </View>
  </Card>
)

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  tile: { flex: 1, minWidth: 120, minHeight: 220 },
  content: { alignItems: 'center', justifyContent: 'space-between', paddingTop: gridSize(1.5) },
  title: { paddingHorizontal: gridSize(), fontWeight: 'bold', textAlign: 'center' },
  picture: { overflow: 'hidden', borderRadius: radius.thumbnail },
  footer: { alignSelf: 'stretch', padding: gridSize(), backgroundColor: color.surface.secondary },
  value: { fontWeight: 'bold', textAlign: 'center' },
}))
