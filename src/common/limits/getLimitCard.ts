import type { DepositLimitConfigurations } from '@/store/operations/configuration'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'

/** The figures of a money limit. */
export function getLimitFigures(limit?: UserLimitV2) {
  const { value = 0, currentValue: used = 0 } = limit?.currentLimit ?? {}
  return { value, left: Math.max(value - used, 0), fill: value ? used / value : 0 }
}

/** Whether the limit will be removed but is still in force. */
export const isBeingRemoved = ({ currentLimit, upcomingLimit }: UserLimitV2 = {}) =>
  upcomingLimit?.requestType === 'Cancel' ||
  currentLimit?.enhancedStatusDetails?.currentLimitDetailedStatus === 'AwaitingCooldownPeriodCancelRequest'

type CardOptions = { suppressCooldownWarning?: boolean; hideTextInput?: boolean }

/** What a player can do with a deposit limit, and what keeps him from it. */
export function getLimitActions(
  { currentLimit, canUpdateToSpecialLimit }: UserLimitV2 = {},
  configurations: DepositLimitConfigurations = {},
  { suppressCooldownWarning = false, hideTextInput = false }: CardOptions = {},
) {
  const isCoolingDown =
    !suppressCooldownWarning &&
    canUpdateToSpecialLimit?.allowed === false &&
    canUpdateToSpecialLimit.reason === 'AwaitingDeclineCooldownPeriod'
  return {
    isCoolingDown,
    isAwaitingTest: currentLimit?.detailedStatus === 'AwaitingResponsibleGamingTestResponse',
    canCancel:
      !!currentLimit?.value && !!currentLimit.allowedToCancel && !!configurations.allowedToCancel && !hideTextInput,
    canChangeHere: !hideTextInput && !isCoolingDown && !configurations.multiLimitUpdateEnabled,
    canChangeElsewhere: hideTextInput && !isCoolingDown,
  }
}
