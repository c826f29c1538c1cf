import type { EGetUserLimitV2UpdateRequestState } from '@/base/enums'
import { paged, read, write } from '@/store/operation'
import type { PagingDetails } from '@/store/records/common'
import type {
  UserLimitV2,
  UserLimitV2UpdateRequest,
  UserLimitV2UpdateRequestBody,
  UserLimitV2UpdateResult,
} from './deposit-limits'

export type BalanceLimitUpdateRequestsPage = {
  balanceLimitUpdateRequests?: UserLimitV2UpdateRequest[]
  pagingDetails?: PagingDetails
}

export const balanceLimits = {
  GetActiveBalanceLimitV2: read('/balanceLimits/active/v2').answer<UserLimitV2>(),
  GetBalanceLimitUpdateRequestsByState: paged('/balanceLimits/requests', 'currentPage')
    .query<{ state?: EGetUserLimitV2UpdateRequestState; pageSize?: number; currentPage?: number }>()
    .answer<BalanceLimitUpdateRequestsPage>(),
  RequestBalanceLimitUpdate: write('POST', '/balanceLimits/requests')
    .body<Omit<UserLimitV2UpdateRequestBody, 'period'>>()
    .answer<UserLimitV2UpdateResult>(),
  GetBalanceLimitsByStatus: read('/balanceLimits').query<Record<string, never>>().answer<unknown>(),
}
