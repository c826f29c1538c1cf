import type { EGetUserLimitV2UpdateRequestState } from '@/store/enums'
import { paged, read, write } from '@/store/operation'
import type { BalanceLimitUpdateRequestsPage } from '@/store/records/balance-limits'
import type { UserLimitV2, UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/records/deposit-limits'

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
