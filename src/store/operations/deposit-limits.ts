import type { EGetUserLimitV2UpdateRequestState } from '@/store/enums'
import { read, write } from '@/store/operation'
import type {
  ActiveDepositLimits,
  DepositLimitBatchResult,
  DepositLimitUpdateRequests,
  DepositReleases,
  ExceedRequest,
  UserLimitV2UpdateRequestBody,
  UserLimitV2UpdateResult,
} from '@/store/records/deposit-limits'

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
