import { gameCardVariants } from '@/core/contentful/contentKinds'
import { breakpoints } from '@/theme'

export type GameCardVariant = (typeof gameCardVariants)[number]
/** The name of a size, or the width of the card in points. */
export type GameCardSize = keyof typeof baseHeights | number
/** What the CMS or a route names; anything unknown draws the default. */
export type GameCardVariantName = GameCardVariant | (string & {}) | null
export type GameCardSizeName = GameCardSize | (string & {}) | null

export const DEFAULT_VARIANT = 'square'

const baseHeights = { 'extra-small': 150, small: 200, medium: 250, large: 400 }
const DEFAULT_SIZE = 'medium'

/** Sizes that do not follow the device. */
const fixedSizes: Partial<Record<GameCardVariant, { width: number; height: number }>> = {
  'titled-square': { width: 155, height: 155 },
  'titled-vertical': { width: 148, height: 210 },
  'titled-horizontal': { width: 202, height: 128 },
  'number-square': { width: 144, height: 144 },
  'spotlight-square': { width: 120, height: 120 },
  'spotlight-vertical': { width: 120, height: 170 },
  'spotlight-horizontal': { width: 230, height: 153 },
}

/** Width over height of the others; 1 where none is given. */
const aspectRatios: Partial<Record<GameCardVariant, number>> = {
  horizontal: 1.6,
  vertical: 1 / 1.4,
  classic: 1.6,
  'titled-classic': 1.5,
}

const { sm, md, lg } = breakpoints.regular.min['device-width']

const getDeviceScale = (windowWidth: number) => {
  if (windowWidth >= lg) return 1
  return windowWidth >= md ? 0.8 : 0.7
}

export const toGameCardVariant = (name?: GameCardVariantName): GameCardVariant =>
  gameCardVariants.find(variant => variant === name) ?? DEFAULT_VARIANT

export const isDetailedVariant = (variant?: GameCardVariantName) =>
  variant === 'detailed-square-small' || variant === 'detailed-square-large'

export const isSpotlightVariant = (variant?: GameCardVariantName) => !!variant?.startsWith('spotlight-')

/** Whether the names of game and studio stand below the picture. */
export const isTitledVariant = (variant?: GameCardVariantName) =>
  variant === 'number-square' || !!variant?.startsWith('titled-')

/** The variant "spotlight-star" is a wide card in large windows and a tall card in smaller ones. */
export function mapSpotlightVariant<Variant extends GameCardVariantName | undefined>(
  variant: Variant,
  windowWidth: number,
) {
  if (variant !== 'spotlight-star') return variant
  return windowWidth >= lg ? 'spotlight-horizontal' : 'spotlight-vertical'
}

/** Width and height of a card's picture in points. */
export function getGameCardSize(
  name: GameCardVariantName | undefined,
  size: GameCardSizeName | undefined,
  windowWidth: number,
) {
  const variant = toGameCardVariant(mapSpotlightVariant(name, windowWidth))
  const fixedSize = fixedSizes[variant]
  const ratio = fixedSize ? fixedSize.width / fixedSize.height : (aspectRatios[variant] ?? 1)

  if (typeof size === 'number') return { width: size, height: size / ratio }
  if (fixedSize) return fixedSize
  if (variant === 'classic') {
    const width = windowWidth <= sm ? 175 : 240
    return { width, height: width / ratio }
  }
  const baseHeight = baseHeights[size as keyof typeof baseHeights] ?? baseHeights[DEFAULT_SIZE]
  const height = baseHeight * getDeviceScale(windowWidth) * (variant === 'circle' ? 0.8 : 1)
  return { width: height * ratio, height }
}
