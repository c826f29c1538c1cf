import { format } from '@/base/format/format'
import { FontStylesV2 } from '@/theme'

/** The looks that editors may choose; all others are square. */
export const isHorizontal = (variant?: string | null) => variant === 'horizontal' || variant === 'classic'

const { Display4, Subtitle1, Subtitle2 } = FontStylesV2
const WIN_CARD_TEXT_CONTAINER_WIDTH = 253
/** The size in which pictures are requested. */
export const WIN_CARD_IMAGE_SIZE = 90
export const WIN_CARD_IMAGE_WIDTH_HORIZONTAL = 110

export const getImageWidth = (variant?: string | null) =>
  isHorizontal(variant) ? WIN_CARD_IMAGE_WIDTH_HORIZONTAL : WIN_CARD_IMAGE_SIZE

/** The least width of a card in a row; on a screen it is as wide as the column. */
export const getCardWidth = (variant?: string | null) => getImageWidth(variant) + WIN_CARD_TEXT_CONTAINER_WIDTH

/** Three lines of text with the room around and between them. */
export const WIN_CARD_HEIGHT = Display4.lineHeight + Subtitle1.lineHeight + Subtitle2.lineHeight + 32

/** From here on cents only take room. */
const WHOLE_EURO_FROM = 100_000

export const formatWinCardAmount = (value: number, language: string) =>
  format(value, language, Math.abs(value) >= WHOLE_EURO_FROM ? { maximumFractionDigits: 0 } : undefined)

export const formatWinCardStake = (value: number, language: string) =>
  format(value, language, Number.isInteger(value) ? { maximumFractionDigits: 0 } : undefined)
