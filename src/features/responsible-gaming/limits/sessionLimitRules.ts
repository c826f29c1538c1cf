import type { EUserLimitV2Period } from '@/base/enums'
import { type Bounds, getLimitBounds } from '@/common/limits/limitRules'
import type { LoginSessionLimitConfigurations } from '@/store/operations/configuration'

/** Players enter hours, and days for a month; the back end counts in seconds. */
const secondsPerUnit = { Daily: 3600, Weekly: 3600, Monthly: 86_400 }

/** The whole period, in the same units. */
const DEFAULT_SESSION_LIMIT = { Daily: 24, Weekly: 168, Monthly: 31 }

export const toSeconds = (period: EUserLimitV2Period, entered: number) => Math.round(entered * secondsPerUnit[period])

/** The bounds of a new limit as the player enters it. */
export function getSessionLimitBounds(
  configurations: LoginSessionLimitConfigurations | undefined,
  period: EUserLimitV2Period,
  maxValue?: number,
): Bounds {
  const { min, max } = getLimitBounds(
    configurations?.[`minimum${period}Limit`],
    configurations?.[`maximum${period}Limit`],
    maxValue,
  )
  const unit = secondsPerUnit[period]
  return {
    min: Math.max(Math.ceil(min / unit), 1),
    max: max === Infinity ? DEFAULT_SESSION_LIMIT[period] : Math.floor(max / unit),
  }
}
