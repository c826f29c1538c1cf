import type { LicenceRules } from '@/core/settings/licenceRules'
import type { DepositLimitConfigurations } from '@/store/operations/configuration'
import type { ActiveDepositLimits } from '@/store/operations/deposit-limits'

/** Whether several limits can be changed in one request. */
export const canAdjustLimits = ({ multiLimitUpdateEnabled, enabledPeriods }: DepositLimitConfigurations = {}) =>
  !!multiLimitUpdateEnabled && !!enabledPeriods?.length

/** Whether the player is kept from all limits above the usual ones. The declined requests behind that then add nothing. */
export const hasGeneralBan = (
  { hasGeneralLimitBan }: Pick<LicenceRules, 'hasGeneralLimitBan'>,
  { userCanUpdateToSpecialLimitPermissions: permission }: ActiveDepositLimits,
) => hasGeneralLimitBan && permission?.allowed === false

/**
 * Compares a new limit with the default, above which Belgian players need approval. No limit counts as above it. A limit
 * above it that isn't raised holds at once, so there is nothing to say.
 */
export function compareWithDefault(
  newLimit: number | undefined,
  activeLimit: number | undefined,
  defaultLimit: number,
) {
  const entered = newLimit ?? Infinity
  const isAbove = entered > defaultLimit
  if (isAbove && activeLimit && entered <= activeLimit) return undefined
  if ((activeLimit || Infinity) > defaultLimit) return isAbove ? 'stayAboveDefaultValue' : 'fallBelowDefaultValue'
  return isAbove ? 'exceedDefaultValue' : 'stayBelowDefaultValue'
}
