import { formatNumber } from '@/core/base/format/number'
import type { ELanguage } from '@/store/enums'

/** What a boost of 0.5 makes of a win: x1.5. */
export const formatMultiplier = (factor = 0, language: ELanguage) =>
  `x${formatNumber(factor + 1, language, { maximumFractionDigits: 4 })}`
