import { members } from './members'

export const EUserLimitV2Type = members(
  'DepositLimit',
  'LoginSessionLimit',
  'BalanceLimit',
  'LossLimit',
  'WagerLimit',
  'NetDepositLimit',
)
export type EUserLimitV2Type = keyof typeof EUserLimitV2Type

export const EUserLimitV2Period = members('Daily', 'Weekly', 'Monthly')
export type EUserLimitV2Period = keyof typeof EUserLimitV2Period

export const EUserLimitV2Status = members('Active', 'Expired', 'Cancelled')
export type EUserLimitV2Status = keyof typeof EUserLimitV2Status

export const EDetailedUserLimitV2Status = members(
  'Active',
  'Cancelled',
  'Expired',
  'ExpiringUnknownReason',
  'AwaitingCooldownPeriodCancelRequest',
  'AwaitingCooldownPeriodUpdateRequest',
  'AwaitingSolvencyVerificationDocuments',
  'AwaitingApprovalFromBGC',
  'AwaitingApprovalFromNationalBank',
  'ExpiringCanExceedResponseUnknown',
  'ExpiringManualApproval',
  'AwaitingManualApprovalResponsibleGamingTest',
  'AwaitingResponsibleGamingTestResponse',
  'AwaitingResponsibleGamingContactMoment',
  'AwaitingFinancialVerificationApproval',
  'None',
)
export type EDetailedUserLimitV2Status = keyof typeof EDetailedUserLimitV2Status

export const EUserLimitV2Source = members(
  'User',
  'Agent',
  'ReevaluationJob',
  'Registration',
  'Migrationv1v2',
  'Article6Migration',
  'UserArticle6KeepLimit',
  'Article6MigrationV2',
  'UserArticle6KeepLimitV2',
  'Article6MigrationV3',
  'UserArticle6KeepLimitV3',
  'Article6MigrationV4',
  'UserArticle6KeepLimitV4',
  'Article6MigrationV5',
  'UserArticle6KeepLimitV5',
  'MaxLimit',
  'BackOfficeOverride',
)
export type EUserLimitV2Source = keyof typeof EUserLimitV2Source

export const EUserLimitV2UpdateRequestType = members('Cancel', 'Update')
export type EUserLimitV2UpdateRequestType = keyof typeof EUserLimitV2UpdateRequestType

export const EUserLimitV2UpdateRequestState = members('Approved', 'Declined', 'Expired', 'Queued')
export type EUserLimitV2UpdateRequestState = keyof typeof EUserLimitV2UpdateRequestState

/** The filter of request lists. */
export const EGetUserLimitV2UpdateRequestState = members('Approved', 'Declined', 'Expired', 'Queued', 'All')
export type EGetUserLimitV2UpdateRequestState = keyof typeof EGetUserLimitV2UpdateRequestState

export const EDetailedUserLimitV2UpdateRequestState = members(
  'Approved',
  'AwaitingApprovalFromBGC',
  'AwaitingApprovalFromNationalBank',
  'AwaitingCooldownPeriodCancelRequest',
  'AwaitingCooldownPeriodUpdateRequest',
  'AwaitingFinancialVerificationApproval',
  'AwaitingManualApprovalResponsibleGamingTest',
  'AwaitingResponsibleGamingContactMoment',
  'AwaitingResponsibleGamingTestResponse',
  'AwaitingSolvencyVerificationDocuments',
  'Declined',
  'DeclinedByBGC',
  'DeclinedByManualApproval',
  'DeclinedResponsibleGamingTest',
  'Expired',
  'PGSIRequiredByAge',
  'PGSIRequiredByPlayingBehavior',
  'QueuedCanExceedResponseUnknown',
  'QueuedForManualApproval',
  'QueuedUnknownReason',
  'ThirtyDaysCooldownByPlayingBehavior',
)
export type EDetailedUserLimitV2UpdateRequestState = keyof typeof EDetailedUserLimitV2UpdateRequestState

export const EUserLimitV2PermissionsErrorType = members(
  'AwaitingDeclineCooldownPeriod',
  'AwaitingResponsibleGamingTestResponseCooldownPeriod',
  'AwaitingUpdateCooldownPeriod',
  'BalanceLimitUnderBalance',
  'DeclarationNeeded',
  'FinancialVerificationRequired',
  'InvalidLimitValue',
  'InvalidModelState',
  'InvalidUserId',
  'JointLimitUpdateRequestRejected',
  'LimitTypeNotEnabled',
  'MultiLimitUpdateNotEnabled',
  'NoChange',
  'NoLimitToCancel',
  'PeriodNotEnabled',
  'ReferenceNotFound',
  'SpecialLimitUpdateRequestAlreadyQueued',
  'UserNotVerified',
)
export type EUserLimitV2PermissionsErrorType = keyof typeof EUserLimitV2PermissionsErrorType

export const ENotAllowedToUpdateToSpecialLimitReason = members(
  'None',
  'AwaitingUpdateCooldownPeriod',
  'AwaitingResponsibleGamingTestCooldownPeriod',
  'AwaitingDeclineCooldownPeriod',
)
export type ENotAllowedToUpdateToSpecialLimitReason = keyof typeof ENotAllowedToUpdateToSpecialLimitReason

/** The answer of the Belgian regulator to a request for a higher deposit limit. */
export const EBGCCanExceedResponse = members('CanExceed', 'CannotExceed', 'Pending', 'Unknown')
export type EBGCCanExceedResponse = keyof typeof EBGCCanExceedResponse

/** The first generation of limits. */
export const EUserLimitPeriod = members('Daily', 'Weekly', 'Monthly', 'ValueInMinutes', 'ValueInDays', 'Continuously')
export type EUserLimitPeriod = keyof typeof EUserLimitPeriod
