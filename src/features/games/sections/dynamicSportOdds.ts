import { setRiveStringProperty } from '@/common/media/rive'
import type { RiveInstance } from '@/platform/RiveView.types'
import type { BannerSportInfo } from './resolveBannerSportInfo'

/** The names that the animations have for both odds. */
const DYNAMIC_SPORT_BANNER_RIVE_TEXT_RUNS = { originalOdd: 'textOldOdd', boostedOdd: 'textNewOdd' } as const

/** Such as x1.50; nothing for an odd that is missing. */
export const formatDynamicSportOdd = (odd: number | undefined) => (odd ? `x${Number(odd).toFixed(2)}` : '')

export function applyDynamicSportBannerRiveValues(instance: RiveInstance | undefined, info: BannerSportInfo | null) {
  const { originalOdd, boostedOdd } = DYNAMIC_SPORT_BANNER_RIVE_TEXT_RUNS
  setRiveStringProperty(instance, originalOdd, formatDynamicSportOdd(info?.originalPrice))
  setRiveStringProperty(instance, boostedOdd, formatDynamicSportOdd(info?.boostedPrice))
}
