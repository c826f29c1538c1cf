import type { EDetailedUserLimitV2UpdateRequestState } from '@/base/enums'

const failed: EDetailedUserLimitV2UpdateRequestState[] = [
  'Declined',
  'Expired',
  'DeclinedByBGC',
  'DeclinedByManualApproval',
  'DeclinedResponsibleGamingTest',
  'QueuedUnknownReason',
  'QueuedCanExceedResponseUnknown',
]

const waiting: EDetailedUserLimitV2UpdateRequestState[] = [
  'AwaitingCooldownPeriodCancelRequest',
  'AwaitingCooldownPeriodUpdateRequest',
  'AwaitingSolvencyVerificationDocuments',
  'AwaitingApprovalFromBGC',
  'AwaitingApprovalFromNationalBank',
  'AwaitingManualApprovalResponsibleGamingTest',
  'AwaitingResponsibleGamingTestResponse',
  'PGSIRequiredByPlayingBehavior',
  'PGSIRequiredByAge',
  'ThirtyDaysCooldownByPlayingBehavior',
  'QueuedForManualApproval',
  'AwaitingResponsibleGamingContactMoment',
  'AwaitingFinancialVerificationApproval',
]

/** The look of a request to change a limit; an unknown state has none. */
export function getLimitUpdateRequestType(state?: EDetailedUserLimitV2UpdateRequestState | null) {
  if (!state) return undefined
  if (state === 'Approved') return 'success'
  if (failed.includes(state)) return 'error'
  return waiting.includes(state) ? 'warning' : undefined
}
