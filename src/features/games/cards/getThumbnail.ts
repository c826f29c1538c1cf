import type { GameImagesV2 } from '@/store/operations/games'
import type { GameCardVariantName } from './gameCardSizes'

/** The picture whose shape is nearest to that of the card. */
export function getThumbnail(images?: GameImagesV2 | null, variant?: GameCardVariantName) {
  const { thumbnailSquare: square, thumbnailLandscape: landscape, thumbnailPortrait: portrait } = images ?? {}
  const order = {
    horizontal: [landscape, square, portrait],
    vertical: [portrait, square, landscape],
    other: [square, landscape, portrait],
  }
  const shape = variant?.replace('titled-', '')
  return order[shape === 'horizontal' || shape === 'vertical' ? shape : 'other'].find(
    thumbnail => thumbnail?.imageSourcePath,
  )
}
