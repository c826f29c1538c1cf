import { read } from '@/store/operation'
import type { ActiveNetDepositLimits } from '@/store/records/net-deposit-limits'

export const netDepositLimits = {
  GetActiveNetDepositLimits: read('/net-deposit-limits/active').answer<ActiveNetDepositLimits>(),
  GetNetDepositLimitUpdateRequestsByState: read('/net-deposit-limits/requests')
    .query<Record<string, never>>()
    .answer<unknown>(),
}
