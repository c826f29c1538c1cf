import { useGetActiveBalanceLimitV2 } from '@/store/api/balance-limits'
import { useGetActiveDepositLimits } from '@/store/api/deposit-limits'
import { useGetActiveLoginSessionLimits } from '@/store/api/login-session-limits'
import { useGetActiveNetDepositLimits } from '@/store/api/net-deposit-limits'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'

const listDates = ({ currentLimit, upcomingLimit, canUpdateToSpecialLimit }: UserLimitV2 = {}) => [
  currentLimit?.enhancedStatusDetails?.currentLimitEstimatedEndDate,
  upcomingLimit?.estimatedStartDate,
  canUpdateToSpecialLimit?.notAllowedUntil,
]

/** Follows what screens read, and reads nothing by itself. */
const FOLLOW = { query: { enabled: false } }

/** When the limits that a screen has read will change, in milliseconds. */
export function useLimitDates() {
  const { data: deposit } = useGetActiveDepositLimits(FOLLOW)
  const { data: session } = useGetActiveLoginSessionLimits(FOLLOW)
  const { data: netDeposit } = useGetActiveNetDepositLimits(FOLLOW)
  const { data: balance } = useGetActiveBalanceLimitV2(FOLLOW)
  const limits = [deposit, session].flatMap(all => [all?.daily, all?.weekly, all?.monthly])
  return [
    ...limits,
    netDeposit?.monthly,
    balance,
    { canUpdateToSpecialLimit: deposit?.userCanUpdateToSpecialLimitPermissions },
  ]
    .flatMap(listDates)
    .flatMap(seconds => (seconds ? [seconds * 1000] : []))
}
