import { clamp, invlerp, lerp } from '@/base/format/number'
import { brands } from '@/brands/brands'
import type { TenantName } from '@/brands/config.types'
import { breakpoints } from '@/theme/breakpoints'

type Size = { width: number; height: number }

const PORTRAIT_RATIO = 20 / 7
const WIDEST_RATIO = 1366 / 175
const VIDEO_RATIO = 16 / 9
/** The height of high banners on tablets, as far as their proportions allow it. */
const HIGH_BANNER_HEIGHT = 260
/** A banner takes at most this share of the window's height, so that the first games stay in view. */
const MAX_SHARE = 1 / 3

export const isPhoneWidth = (width: number) => width <= breakpoints.regular.max['device-width'].sm

/** The band across a window: flatter the wider the window is for its height. */
export function getBandSize({ width, height }: Size, tenant: TenantName): Size {
  let ratio = lerp(PORTRAIT_RATIO, WIDEST_RATIO, clamp(invlerp(1, 4, width / height)))
  if (brands[tenant].hasHighBanners)
    ratio = isPhoneWidth(width) ? VIDEO_RATIO : clamp(width / HIGH_BANNER_HEIGHT, VIDEO_RATIO, WIDEST_RATIO)
  return { width, height: Math.floor(Math.min(width / ratio, height * MAX_SHARE)) }
}

/** One of the cards in a row; a narrow window keeps a gap on both sides of it. */
export function getTileSize(window: Size, gap: number): Size {
  const widest = Math.min(isPhoneWidth(window.width) ? 238 : 420, window.height * MAX_SHARE * VIDEO_RATIO)
  const width = Math.floor(Math.min(widest, window.width - 2 * gap))
  return { width, height: Math.floor(width / VIDEO_RATIO) }
}

/** Half of a looping row lies to the left of the card in front: a short list repeats, or a wide window would end in a gap. */
export function repeatToFill<Item>(items: Item[], itemWidth: number, windowWidth: number) {
  const rounds = Math.ceil((2 * windowWidth) / (itemWidth * Math.max(items.length, 1)))
  return Array.from({ length: rounds }, () => items).flat()
}
