import type {
  EBGCCanExceedResponse,
  EDetailedUserLimitV2Status,
  EDetailedUserLimitV2UpdateRequestState,
  EGetUserLimitV2UpdateRequestState,
  ENotAllowedToUpdateToSpecialLimitReason,
  EUserLimitV2Period,
  EUserLimitV2PermissionsErrorType,
  EUserLimitV2UpdateRequestState,
  EUserLimitV2UpdateRequestType,
} from '@/base/enums'
import { read, write } from '@/store/operation'
import type { UnixSeconds } from '@/store/records/common'

/** A limit in force: euro for money limits, seconds for login-session limits. */
export type UserLimitV2 = {
  currentLimit?: {
    /** Absent or 0: no limit is set. */
    value?: number
    /** What counts against the limit in the running period. */
    currentValue?: number
    period?: EUserLimitV2Period
    allowedToCancel?: boolean
    detailedStatus?: EDetailedUserLimitV2Status
    enhancedStatusDetails?: {
      currentLimitEstimatedEndDate?: UnixSeconds
      currentLimitDetailedStatus?: EDetailedUserLimitV2Status
    }
  }
  /** The pending change. */
  upcomingLimit?: {
    updateRequestId?: number
    requestType?: EUserLimitV2UpdateRequestType
    value?: number
    estimatedStartDate?: UnixSeconds
  }
  canUpdateToSpecialLimit?: SpecialLimitPermission
  period?: EUserLimitV2Period
  value?: number
  /** The same amount as `currentLimit.currentValue`; the balance limit and the warnings read it here. */
  currentValue?: number
  /** The highest new limit that the back end accepts; only a value above 0 counts. */
  maxValue?: number
}

/** Whether the player may ask for a limit above the configured default. */
export type SpecialLimitPermission = {
  allowed?: boolean
  reason?: ENotAllowedToUpdateToSpecialLimitReason
  notAllowedUntil?: UnixSeconds
}

export type ActiveDepositLimits = {
  daily?: UserLimitV2
  weekly?: UserLimitV2
  monthly?: UserLimitV2
  userCanUpdateToSpecialLimitPermissions?: SpecialLimitPermission
}

/** A request to change or cancel a limit, as the request lists show it. */
export type UserLimitV2UpdateRequest = {
  id: number
  requestType?: EUserLimitV2UpdateRequestType
  period?: EUserLimitV2Period
  value?: number
  /** Balance limits carry `requestState` instead. */
  detailedRequestState?: EDetailedUserLimitV2UpdateRequestState
  requestState?: EUserLimitV2UpdateRequestState
  created: UnixSeconds
}

export type DepositLimitUpdateRequests = {
  depositLimitUpdateRequests?: UserLimitV2UpdateRequest[]
}

/** Asks for a change of a limit; a cancellation has no `value`, a balance limit no `period`. */
export type UserLimitV2UpdateRequestBody = {
  period?: EUserLimitV2Period
  updateRequestType: EUserLimitV2UpdateRequestType
  value?: number
}

/** The verdict on a requested change. An answer with `permissionsError` is a refusal, whatever its status. */
export type UserLimitV2UpdateResult = {
  depositLimitUpdateRequest?: {
    id?: number
    detailedRequestState?: EDetailedUserLimitV2UpdateRequestState
    expectedStartDate?: UnixSeconds
  }
  permissionsError?: { errorType?: EUserLimitV2PermissionsErrorType }
  /** Only in batch answers. */
  period?: EUserLimitV2Period
}

export type DepositLimitBatchResult = {
  results?: UserLimitV2UpdateResult[]
}

/** The Belgian player's request to go above the default limits, which the national bank must approve. */
export type ExceedRequest = {
  created?: UnixSeconds
  canExceedResponse?: EBGCCanExceedResponse
}

/** When, and how much, the player can deposit again. */
export type DepositReleases = {
  firstNextDepositRelease?: { amount: number; dateTime: UnixSeconds }
}

export const depositLimits = {
  GetActiveDepositLimits: read('/depositlimits/active').answer<ActiveDepositLimits>(),
  GetDepositLimitUpdateRequestsByState: read('/depositlimits/requests')
    .query<{ state?: EGetUserLimitV2UpdateRequestState; pageSize?: number; currentPage?: number }>()
    .answer<DepositLimitUpdateRequests>(),
  RequestDepositLimitUpdate: write('POST', '/depositlimits/requests')
    .body<UserLimitV2UpdateRequestBody>()
    .answer<UserLimitV2UpdateResult>(),
  RequestDepositLimitUpdates: write('POST', '/depositlimits/requests/batch')
    .body<UserLimitV2UpdateRequestBody[]>()
    .answer<DepositLimitBatchResult>(),
  /** Empty when the player made no request. */
  GetExceedRequest: read('/depositlimits/bgc/exceedrequest').answer<ExceedRequest | ''>(),
  GetDepositReleases: read('/depositlimits/nextreleases').answer<DepositReleases>(),
  GetDepositLimitUpdateRequestHistory: read('/depositlimits/requests/history').answer<unknown>(),
  GetDepositLimitsByStatus: read('/depositlimits').query<Record<string, never>>().answer<unknown>(),
}
