import { memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import { Card } from '@/design-system/components/Card'
import { JackpotBanner } from '@/features/jackpots/JackpotBanner'
import type { GameV2 } from '@/store/operations/games'
import { GameCardAccentLine } from './GameCardAccentLine'
import { GameCardMedia } from './GameCardMedia'
import type { GameCardVariantName } from './gameCardSizes'
import { GameCardStudioBadgeRow } from './GameCardStudioBadgeRow'
import { useGameCardLabel } from './useGameCardLabel'
import { useOpenGameInfo } from './useOpenGameInfo'

type GameCardSpotlightProps = {
  game: GameV2
  width: number
  height: number
  variant: GameCardVariantName
  hideBadge: boolean
  hideDemo?: boolean
  style?: StyleProp<ViewStyle>
}

/** The picture under a strip with the studio's logo and the badge. */
export const GameCardSpotlight = memo(function GameCardSpotlight({
  game,
  width,
  height,
  variant,
  hideBadge,
  hideDemo,
  style,
}: GameCardSpotlightProps) {
  const openGameInfo = useOpenGameInfo(game, hideDemo)
  const label = useGameCardLabel(game, hideBadge)
  return (
    <Card accessibilityLabel={label} onPress={openGameInfo} style={[{ width }, style]}>
      <GameCardMedia
        images={game.imagesV2}
        variant={variant?.replace('spotlight-', '')}
        width={width}
        height={height}
        name={game.name}
      />
      <GameCardStudioBadgeRow game={game} hideBadge={hideBadge} />
      {game.hasJackpot && <JackpotBanner id={game.id} style={styles.jackpot} />}
      {brand.hasCardGlow && <GameCardAccentLine />}
    </Card>
  )
})

const styles = StyleSheet.create({ jackpot: { position: 'absolute', bottom: 0 } })
