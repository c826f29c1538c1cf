import type { ELanguage } from '@/base/enums'
import { formatNumber } from '@/base/format/number'
import { setRiveStringProperty } from '@/common/media/rive'
import type { RiveInstance } from '@/platform/RiveView.types'
import type { BannerSportInfo } from './resolveBannerSportInfo'

/** The names that the animations have for both odds. */
const DYNAMIC_SPORT_BANNER_RIVE_TEXT_RUNS = { originalOdd: 'textOldOdd', boostedOdd: 'textNewOdd' } as const

const twoDigits = { minimumFractionDigits: 2, maximumFractionDigits: 2 }

/** Such as x1.50, or x1,50; nothing for an odd that is missing. */
export const formatDynamicSportOdd = (odd: number | undefined, language: ELanguage) =>
  odd ? `x${formatNumber(Number(odd), language, twoDigits)}` : ''

export function applyDynamicSportBannerRiveValues(
  instance: RiveInstance | undefined,
  info: BannerSportInfo | null,
  language: ELanguage,
) {
  const { originalOdd, boostedOdd } = DYNAMIC_SPORT_BANNER_RIVE_TEXT_RUNS
  setRiveStringProperty(instance, originalOdd, formatDynamicSportOdd(info?.originalPrice, language))
  setRiveStringProperty(instance, boostedOdd, formatDynamicSportOdd(info?.boostedPrice, language))
}
