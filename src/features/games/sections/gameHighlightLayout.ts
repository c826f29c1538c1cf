/** Width over height of the card on phones. */
export const CARD_ASPECT_RATIO = 3 / 4
export const CARD_PADDING_TABLET_GRIDSIZE = 3
export const MEDIA_ASPECT_RATIO = 16 / 9
/** Of the card's inner width. */
export const MEDIA_WIDTH_TABLET = '55%'
