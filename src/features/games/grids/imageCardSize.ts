import type { imageCardVariants } from '@/core/contentful/contentKinds'

type ImageCardVariant = (typeof imageCardVariants)[number]

/** Width to height. */
export const HORIZONTAL_ASPECT_RATIO = 1.6
export const VERTICAL_ASPECT_RATIO = 0.75

const ratios = new Map<unknown, number>(
  Object.entries({
    square: 1,
    horizontal: HORIZONTAL_ASPECT_RATIO,
    vertical: VERTICAL_ASPECT_RATIO,
  } satisfies Record<ImageCardVariant, number>),
)

/** Editors and links may name a shape that this version does not know: it becomes a square. */
export const getImageCardHeight = (width: number, variant?: string | null) => width / (ratios.get(variant) ?? 1)
