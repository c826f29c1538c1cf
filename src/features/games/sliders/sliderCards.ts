import {
  type GameCardSizeName,
  type GameCardVariantName,
  toGameCardVariant,
} from '@/features/games/cards/gameCardSizes'
import { isGame } from '@/features/games/cards/isGame'
import type { GameV2 } from '@/store/operations/games'

/** How editors want the cards of a row to look. */
export type SliderCards = {
  size?: GameCardSizeName
  /** One variant for each place; the last one also serves all further places, unless the template repeats. */
  template?: readonly GameCardVariantName[] | null
  repeatTemplate?: boolean | null
  hideBadge?: boolean
}

export function getVariantAt({ template, repeatTemplate }: SliderCards, index: number) {
  if (!template?.length) return toGameCardVariant()
  return toGameCardVariant(repeatTemplate ? template[index % template.length] : template[index] || template.at(-1))
}

/** The kinds of cells that a row recycles apart. */
export function getCellType(item: GameV2 | undefined, index: number, cards: SliderCards = {}) {
  const variant = getVariantAt(cards, index)
  // A recycled cell keeps the number that it was drawn with, so each of the first ten places has a cell of its own.
  const place = variant === 'number-square' && index < 10 ? `-${index}` : ''
  return variant + place + (isGame(item) ? '' : '-content-loader')
}
