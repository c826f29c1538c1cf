/** From this many jackpots on, the board has its large layout. */
const JACKPOT_COUNT_THRESHOLD = 4

const RIVE_ASPECT_RATIO_MOBILE_MULTI = 447 / 329
const RIVE_ASPECT_RATIO_MOBILE_FEW = 450 / 289
const RIVE_ASPECT_RATIO_DESKTOP_MULTI = 1923 / 428
const RIVE_ASPECT_RATIO_DESKTOP_FEW = 720 / 193

/** Width over height of a board. */
export function getBoardRatio(jackpotCount: number, isMobile: boolean) {
  const isMulti = jackpotCount >= JACKPOT_COUNT_THRESHOLD
  if (isMobile) return isMulti ? RIVE_ASPECT_RATIO_MOBILE_MULTI : RIVE_ASPECT_RATIO_MOBILE_FEW
  return isMulti ? RIVE_ASPECT_RATIO_DESKTOP_MULTI : RIVE_ASPECT_RATIO_DESKTOP_FEW
}
