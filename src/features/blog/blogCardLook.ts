import { FontStyles } from '@/theme'

export const BlogCardSize = { Small: 'small', Large: 'large' } as const
export type BlogCardSize = (typeof BlogCardSize)[keyof typeof BlogCardSize]

/** The width of a small card, and the width in which the pictures of all cards are requested. */
export const CARD_WIDTH = 200
export const IMAGE_ASPECT_RATIO = 1111 / 625
const LINE_GAP = 8
const PADDING = 16

/** Room for the longest texts, so that all cards of a row are equally high. */
export function getTextHeights(size: BlogCardSize, variant?: string) {
  const isLarge = size === BlogCardSize.Large
  const lines = {
    first: variant === 'vertical v2' ? 24 : FontStyles.Overline.lineHeight,
    title: 2 * (isLarge ? FontStyles.H6 : FontStyles.Subtitle2).lineHeight,
    summary: 2 * FontStyles.Body2.lineHeight,
    readMore: isLarge ? FontStyles.Body2.lineHeight : 0,
  }
  const gaps = LINE_GAP * (isLarge ? 3 : 2)
  return { ...lines, total: lines.first + lines.title + lines.summary + lines.readMore + gaps + 2 * PADDING }
}
