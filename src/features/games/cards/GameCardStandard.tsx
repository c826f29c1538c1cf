import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { JackpotBanner } from '@/features/jackpots/JackpotBanner'
import type { GameV2 } from '@/store/operations/games'
import { GameCardAccentLine } from './GameCardAccentLine'
import { GameCardBadge } from './GameCardBadge'
import { GameCardMedia } from './GameCardMedia'
import { GameCardNumber } from './GameCardNumber'
import { type GameCardVariant, isTitledVariant } from './gameCardSizes'
import { useGameCardLabel } from './useGameCardLabel'
import { useOpenGameInfo } from './useOpenGameInfo'

type GameCardStandardProps = {
  game: GameV2
  variant: GameCardVariant
  width: number
  height: number
  number?: number
  hideBadge: boolean
  hideDemo?: boolean
  style?: StyleProp<ViewStyle>
}

export function GameCardStandard({
  game,
  variant,
  width,
  height,
  number,
  hideBadge,
  hideDemo,
  style,
}: GameCardStandardProps) {
  const openGameInfo = useOpenGameInfo(game, hideDemo)
  const label = useGameCardLabel(game, hideBadge)
  const isNumbered = variant === 'number-square'
  const isRound = variant.endsWith('circle')

  return (
    <Pressable role="button" accessibilityLabel={label} testID="GameCard" onPress={openGameInfo} style={style}>
      <Card
        style={[{ width }, isNumbered && styles.numbered, isRound && styles.round]}
        contentContainerStyle={isRound && styles.round}
      >
        <GameCardMedia
          images={game.imagesV2}
          variant={variant}
          width={width}
          height={height}
          name={isTitledVariant(variant) ? undefined : game.name}
        />
        {game.hasJackpot && <JackpotBanner id={game.id} style={[styles.jackpot, isRound && styles.roundJackpot]} />}
        {brand.hasCardGlow && <View style={[styles.border, isRound && styles.round]} />}
        {brand.hasCardGlow && <GameCardAccentLine />}
      </Card>
      {isTitledVariant(variant) && (
        <View style={[styles.titles, { width }]}>
          <Text.Subtitle2 numberOfLines={1} testID="GameCardSubTitle">
            {game.name}
          </Text.Subtitle2>
          <Text.Caption numberOfLines={1} style={styles.studio}>
            {game.gameStudio?.name}
          </Text.Caption>
        </View>
      )}
      {!hideBadge && <GameCardBadge game={game} />}
      {isNumbered && <GameCardNumber number={number} />}
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  round: { borderRadius: radius.full },
  numbered: { boxShadow: 'none', borderWidth: 0, marginBottom: gridSize(2) },
  jackpot: { position: 'absolute', bottom: 0 },
  // Lower down the circle has no room for the amount.
  roundJackpot: { bottom: '10%' },
  border: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderRadius: radius.brand,
    borderColor: color.border.primary,
    pointerEvents: 'none',
  },
  titles: { marginTop: gridSize(), gap: gridSize(0.5) },
  studio: { color: color.text.secondary },
}))
