import { Dimensions } from 'react-native'
import { prefetchImage } from '@/design-system/atoms/Image'
import { getGameCardSize } from '@/features/games/cards/gameCardSizes'
import { getThumbnail } from '@/features/games/cards/getThumbnail'
import type { GameV2 } from '@/store/operations/games'
import { getVariantAt, type SliderCards } from './sliderCards'

/** Cards of a row in view on a phone. */
const IN_VIEW = 3

/** Fetches the pictures that a row begins with, so that they arrive while it is drawn. */
export function prefetchCards(games: readonly GameV2[], cards: Omit<SliderCards, 'hideBadge'>) {
  const windowWidth = Dimensions.get('window').width
  for (const [index, { imagesV2 }] of games.slice(0, IN_VIEW).entries()) {
    const variant = getVariantAt(cards, index)
    const uri = getThumbnail(imagesV2, variant)?.imageSourcePath
    if (uri) prefetchImage(uri, getGameCardSize(variant, cards.size, windowWidth).width)
  }
}
