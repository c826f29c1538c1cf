import { getLimitActions } from '@/common/limits/getLimitCard'
import { getDepositLimitForPeriod } from '@/common/limits/useActiveDepositLimits'
import type { DepositLimitConfigurations } from '@/store/operations/configuration'
import type { ActiveDepositLimits } from '@/store/operations/deposit-limits'

/** Whether several limits can be changed in one request: not while a declined request holds back every one of them. */
export const canAdjustLimits = (
  limits: ActiveDepositLimits,
  configurations: DepositLimitConfigurations = {},
  suppressCooldownWarning = false,
) =>
  !!configurations.multiLimitUpdateEnabled &&
  !!configurations.enabledPeriods?.some(period => {
    const limit = getDepositLimitForPeriod(limits, period)
    return !getLimitActions(limit, configurations, { suppressCooldownWarning }).isCoolingDown
  })

/** Compares a new limit with the default, above which Belgian players need approval. No limit counts as above it. */
export function compareWithDefault(
  newLimit: number | undefined,
  activeLimit: number | undefined,
  defaultLimit: number,
) {
  const isAbove = (newLimit ?? Infinity) > defaultLimit
  if ((activeLimit || Infinity) > defaultLimit) return isAbove ? 'stayAboveDefaultValue' : 'fallBelowDefaultValue'
  return isAbove ? 'exceedDefaultValue' : 'stayBelowDefaultValue'
}
