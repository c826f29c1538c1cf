import type { PagingDetails } from './common'
import type { UserLimitV2, UserLimitV2UpdateRequest } from './deposit-limits'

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
