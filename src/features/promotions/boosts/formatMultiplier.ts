import type { ELanguage } from '@/base/enums'
import { formatNumber } from '@/base/format/number'

/** What a boost of 0.5 makes of a win: x1.5. */
export const formatMultiplier = (factor = 0, language: ELanguage) =>
  `x${formatNumber(factor + 1, language, { maximumFractionDigits: 4 })}`
