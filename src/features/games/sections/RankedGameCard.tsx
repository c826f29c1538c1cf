import { memo } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { formatPercentage } from '@/base/format/number'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { GameCardMedia } from '@/features/games/cards/GameCardMedia'
import { useOpenGameInfo } from '@/features/games/cards/useOpenGameInfo'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { RankedGame, RankingStamp } from './gameRankings'
import { type RankingGround, rankingText } from './rankingText'

const SMALL_SIZE = 72
const LARGE_RATIO = 1.5

type RankedGameCardProps = {
  rankedGame: RankedGame
  stamp: RankingStamp
  ground: RankingGround
} & ({ size: 'large'; width: number } | { size: 'small'; width?: undefined })

/** A game with the share of all bets that it has lately paid back. */
export const RankedGameCard = memo(function RankedGameCard({
  rankedGame: { game, rtp },
  stamp,
  ground,
  size,
  width = SMALL_SIZE,
}: RankedGameCardProps) {
  const { appLanguage } = useAppLanguage()
  const openGameInfo = useOpenGameInfo(game)
  const isLarge = size === 'large'

  return (
    <Pressable role="button" onPress={openGameInfo} style={isLarge ? styles.large : styles.small}>
      <View style={isLarge ? styles.largeMedia : styles.smallMedia}>
        <GameCardMedia
          images={game.imagesV2}
          variant={isLarge ? 'horizontal' : 'square'}
          width={width}
          height={isLarge ? width / LARGE_RATIO : width}
        />
        <View style={[styles.border, isLarge ? styles.largeMedia : styles.smallMedia]} />
      </View>
      <View style={!isLarge && styles.textsBeside}>
        <Typography.Subtitle2 numberOfLines={1} style={[styles.studio, rankingText[ground]]}>
          {game.gameStudio?.name}
        </Typography.Subtitle2>
        <View style={styles.nameRow}>
          <Typography.Subtitle1 numberOfLines={2} style={[styles.name, rankingText[ground]]}>
            {game.name}
          </Typography.Subtitle1>
          <Stamp {...stamp} variant="highlight" label={formatPercentage(rtp, appLanguage)} />
        </View>
      </View>
    </Pressable>
  )
})

const styles = StyleSheet.create(({ color, opacity, radius, spacing: { gridSize } }) => ({
  large: { gap: gridSize(0.5) },
  small: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  largeMedia: { overflow: 'hidden', borderRadius: radius.brand },
  smallMedia: { overflow: 'hidden', borderRadius: radius.thumbnail },
  border: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderColor: color.surface['overlay-clear'],
    pointerEvents: 'none',
  },
  textsBeside: { flex: 1 },
  studio: { opacity: opacity.default / 100 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5) },
  name: { flex: 1 },
}))
