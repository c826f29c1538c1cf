import { clamp, invlerp, lerp } from '@/base/format/number'

const SMALLEST_PHONE = 330
const TABLET = 800

/** Nearly the whole of the smallest windows, and between 300 and 400 points of the others. */
export const getDrawerWidth = (windowWidth: number) =>
  windowWidth < SMALLEST_PHONE ? 0.9 * windowWidth : lerp(300, 400, clamp(invlerp(SMALLEST_PHONE, TABLET, windowWidth)))
