import { memo } from 'react'
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import type { GameV2 } from '@/store/operations/games'
import { GameCardClassic } from './GameCardClassic'
import { GameCardClassicContentLoader } from './GameCardClassicContentLoader'
import { GameCardContentLoader } from './GameCardContentLoader'
import { GameCardDetailedSquare } from './GameCardDetailedSquare'
import { GameCardDetailedSquareContentLoader } from './GameCardDetailedSquareContentLoader'
import {
  type GameCardSizeName,
  type GameCardVariantName,
  getGameCardSize,
  isDetailedVariant,
  isSpotlightVariant,
  mapSpotlightVariant,
  toGameCardVariant,
} from './gameCardSizes'
import { GameCardSpotlight } from './GameCardSpotlight'
import { GameCardStandard } from './GameCardStandard'

type GameCardProps = {
  /** Without one the card is a placeholder. */
  game?: GameV2 | null
  variant?: GameCardVariantName
  size?: GameCardSizeName
  /** The place in a ranking, counted from 1. */
  number?: number
  hideBadge?: boolean
  hideDemo?: boolean
  style?: StyleProp<ViewStyle>
}

/** The tile of a game, in any variant. */
export const GameCard = memo(function GameCard({
  game,
  variant: name,
  size,
  number,
  hideBadge = false,
  hideDemo,
  style,
}: GameCardProps) {
  const windowWidth = useWindowDimensions().width
  const variant = toGameCardVariant(name)
  const { width, height } = getGameCardSize(variant, size, windowWidth)

  if (variant === 'classic') {
    const card = { width, height, style }
    return game?.id ? (
      <GameCardClassic game={game} hideDemo={hideDemo} {...card} />
    ) : (
      <GameCardClassicContentLoader {...card} />
    )
  }
  if (isDetailedVariant(variant)) {
    const card = { mini: variant === 'detailed-square-small', style }
    return game?.id ? (
      <GameCardDetailedSquare game={game} hideDemo={hideDemo} {...card} />
    ) : (
      <GameCardDetailedSquareContentLoader {...card} />
    )
  }
  if (game?.id && isSpotlightVariant(variant)) {
    const shape = mapSpotlightVariant(variant, windowWidth)
    return <GameCardSpotlight {...{ game, width, height, variant: shape, hideBadge, hideDemo, style }} />
  }

  const isNumbered = variant === 'number-square'
  const card = {
    width,
    height,
    variant,
    number: isNumbered ? number : undefined,
    style: [
      style,
      brand.hasCardGlow && !hideBadge && styles.badgeRoom,
      isNumbered && number !== undefined && styles.numberRoom,
    ],
  }
  return game?.id ? (
    <GameCardStandard game={game} hideBadge={hideBadge} hideDemo={hideDemo} {...card} />
  ) : (
    <GameCardContentLoader {...card} />
  )
})

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  badgeRoom: { paddingTop: gridSize(2) },
  numberRoom: { paddingLeft: gridSize(3) },
}))
