import { IconSource } from '@/design-system/icons'

/** The more a win multiplied the stake, the brighter the coin; the bounds belong to the lower one. */
export function getMultiplierCoin(multiplier: number) {
  if (multiplier <= 10) return IconSource.TopWinCoin1
  if (multiplier <= 50) return IconSource.TopWinCoin2
  return multiplier <= 1000 ? IconSource.TopWinCoin3 : IconSource.TopWinCoin4
}
