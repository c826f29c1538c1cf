import type { EUserLimitV2Period } from '@/base/enums'
import { getLowestPositive } from '@/base/format/number'
import type { DepositLimitConfigurations } from '@/store/operations/configuration'

export type Bounds = { min: number; max: number }
type Bound = number | null | undefined

/** The bounds of a new limit. Values of 0 or less are ignored, and the lowest maximum counts. */
export const getLimitBounds = (minimum: Bound, ...maximums: Bound[]): Bounds => ({
  min: getLowestPositive(minimum) ?? 0,
  max: getLowestPositive(...maximums) ?? Infinity,
})

/** `maxValue` is the highest limit that the back end accepts of this player. */
export const getDepositLimitBounds = (
  configurations: DepositLimitConfigurations | undefined,
  period: EUserLimitV2Period,
  maxValue?: number,
) => getLimitBounds(configurations?.[`minimum${period}Limit`], configurations?.[`maximum${period}Limit`], maxValue)

/** The first rule that an entered limit breaks, named as its message is. */
export function checkLimit(limit: number | undefined, { min, max }: Bounds) {
  if (limit === undefined) return 'required'
  if (Number.isNaN(limit)) return 'valid'
  if (limit <= 0) return 'positive'
  if (limit < min) return 'minAmount'
  return limit > max ? 'maxAmount' : undefined
}
