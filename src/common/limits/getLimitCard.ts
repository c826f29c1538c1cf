import type { DepositLimitConfigurations } from '@/store/operations/configuration'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'

/** The figures of a money limit. */
export function getLimitFigures(limit?: UserLimitV2) {
  const { value = 0, currentValue: used = 0 } = limit?.currentLimit ?? {}
  return { value, left: Math.max(value - used, 0), fill: value ? used / value : 0 }
}

/** When another limit, or none, takes the place of this one. Of a pending change a balance limit may say no more than that. */
export const getLimitEnd = (limit?: UserLimitV2) =>
  limit?.currentLimit?.enhancedStatusDetails?.currentLimitEstimatedEndDate

/** Whether the limit will be removed but is still in force. */
export const isBeingRemoved = ({ currentLimit, upcomingLimit }: UserLimitV2 = {}) =>
  upcomingLimit?.requestType === 'Cancel' ||
  currentLimit?.enhancedStatusDetails?.currentLimitDetailedStatus === 'AwaitingCooldownPeriodCancelRequest'

/** Whether asking for this limit would change nothing. While a change is waiting, it keeps the limit in force instead. */
export const isUnchanged = (entered: number | undefined, limit: UserLimitV2 = {}) =>
  entered === limit.currentLimit?.value && !limit.upcomingLimit && !getLimitEnd(limit) && !isBeingRemoved(limit)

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
    /** A declined request keeps the player from a higher limit for a while, never from a lower one. */
    isCoolingDown,
    isAwaitingTest: currentLimit?.detailedStatus === 'AwaitingResponsibleGamingTestResponse',
    canCancel:
      !!currentLimit?.value && !!currentLimit.allowedToCancel && !!configurations.allowedToCancel && !hideTextInput,
    canChangeHere: !hideTextInput && !configurations.multiLimitUpdateEnabled,
    canChangeElsewhere: hideTextInput,
  }
}
