import type { EGetUserLimitV2UpdateRequestState } from '@/base/enums'
import { paged, read, write } from '@/store/operation'
import type { PagingDetails } from '@/store/records/common'
import type {
  UserLimitV2,
  UserLimitV2UpdateRequest,
  UserLimitV2UpdateRequestBody,
  UserLimitV2UpdateResult,
} from './deposit-limits'

/** All amounts are seconds of logged-in time. */
export type ActiveLoginSessionLimits = {
  daily?: UserLimitV2
  weekly?: UserLimitV2
  monthly?: UserLimitV2
}

export type LoginSessionLimitUpdateRequestsPage = {
  loginSessionLimitUpdateRequests?: UserLimitV2UpdateRequest[]
  pagingDetails: PagingDetails
}

export const loginSessionLimits = {
  GetActiveLoginSessionLimits: read('/loginsessionlimits/active').answer<ActiveLoginSessionLimits>(),
  GetLoginSessionLimitUpdateRequestsByState: paged('/loginsessionlimits/requests', 'currentPage')
    .query<{ state?: EGetUserLimitV2UpdateRequestState; pageSize?: number; currentPage?: number }>()
    .answer<LoginSessionLimitUpdateRequestsPage>(),
  RequestLoginSessionLimitUpdate: write('POST', '/loginsessionlimits/requests')
    .body<UserLimitV2UpdateRequestBody>()
    .answer<UserLimitV2UpdateResult>(),
  GetLoginSessionLimitsByStatus: read('/loginsessionlimits').query<Record<string, never>>().answer<unknown>(),
}
