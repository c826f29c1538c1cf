import { brand } from '@/brands/brand'
import { FontStyles } from '@/theme'
import { MEDIA_SIZE_DEFAULT, MEDIA_SIZE_MINI } from './GameCardDetailedSquare'
import {
  type GameCardSizeName,
  type GameCardVariant,
  getGameCardSize,
  isSpotlightVariant,
  isTitledVariant,
} from './gameCardSizes'

const NAMES_HEIGHT = FontStyles.Caption.lineHeight * 2 + 8
const TITLES_HEIGHT = 8 + FontStyles.Subtitle2.lineHeight + 4 + FontStyles.Caption.lineHeight

/** The height of a whole card, with its texts and the room for its badge. */
export function getGameCardBlockHeight(
  variant: GameCardVariant,
  size: GameCardSizeName | undefined,
  windowWidth: number,
  hideBadge = false,
) {
  const { height } = getGameCardSize(variant, size, windowWidth)
  if (variant === 'detailed-square-large') return MEDIA_SIZE_DEFAULT
  if (variant === 'detailed-square-small') return MEDIA_SIZE_MINI
  if (variant === 'classic') return height + NAMES_HEIGHT
  if (isSpotlightVariant(variant)) return height
  return (
    height +
    (isTitledVariant(variant) ? TITLES_HEIGHT : 0) +
    (variant === 'number-square' ? 16 : 0) +
    (brand.hasCardGlow && !hideBadge ? 16 : 0)
  )
}
