import { getLowestPositive } from '@/core/base/number'
import type { EUserLimitV2Period } from '@/store/enums'
import type { DepositLimitConfigurations } from '@/store/records/configuration'

export type Bounds = { min: number; max: number }

/** The bounds of a new limit; a bound that is not above 0 is none. */
export function getDepositLimitBounds(period: EUserLimitV2Period, configurations?: DepositLimitConfigurations): Bounds {
  return {
    min: getLowestPositive(configurations?.[`minimum${period}Limit`]) ?? 0,
    max: getLowestPositive(configurations?.[`maximum${period}Limit`]) ?? Infinity,
  }
}

/** The first rule that an entered limit breaks, named as its message is. */
export function checkDepositLimit(limit: string | number | undefined, { min, max }: Bounds) {
  if (limit === undefined) return 'required'
  const amount = String(limit).trim() ? Number(limit) : NaN
  if (Number.isNaN(amount)) return 'valid'
  if (amount <= 0) return 'positive'
  if (amount < min) return 'minAmount'
  return amount > max ? 'maxAmount' : undefined
}
