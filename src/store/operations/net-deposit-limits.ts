import { read } from '@/store/operation'
import type { UserLimitV2 } from './deposit-limits'

export type ActiveNetDepositLimits = {
  monthly?: UserLimitV2
}

export const netDepositLimits = {
  GetActiveNetDepositLimits: read('/net-deposit-limits/active').answer<ActiveNetDepositLimits>(),
  GetNetDepositLimitUpdateRequestsByState: read('/net-deposit-limits/requests')
    .query<Record<string, never>>()
    .answer<unknown>(),
}
