import type { PagingDetails } from './common'
import type { UserLimitV2UpdateRequest } from './deposit-limits'

export type BalanceLimitUpdateRequestsPage = {
  balanceLimitUpdateRequests?: UserLimitV2UpdateRequest[]
  pagingDetails: PagingDetails
}
