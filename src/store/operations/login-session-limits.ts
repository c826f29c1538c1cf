import type { EGetUserLimitV2UpdateRequestState } from '@/store/enums'
import { paged, read, write } from '@/store/operation'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/records/deposit-limits'
import type {
  ActiveLoginSessionLimits,
  LoginSessionLimitUpdateRequestsPage,
} from '@/store/records/login-session-limits'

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
