import { getGameCardBlockHeight } from '@/features/games/cards/getGameCardBlockHeight'
import { getVariantAt, type SliderCards } from './sliderCards'

const PADDINGS = 16

/** The height of a row with its highest card, so that it does not change while cards load or scroll out of sight. */
export function getRowHeight(cards: SliderCards, length: number, windowWidth: number) {
  const places = Math.min(length, cards.template?.length || 1)
  const heights = Array.from({ length: places }, (_, index) =>
    getGameCardBlockHeight(getVariantAt(cards, index), cards.size, windowWidth, cards.hideBadge),
  )
  return Math.max(...heights) + PADDINGS
}
