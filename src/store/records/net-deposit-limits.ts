import type { UserLimitV2 } from './deposit-limits'

export type ActiveNetDepositLimits = {
  monthly?: UserLimitV2
}
