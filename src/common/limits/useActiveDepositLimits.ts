import type { EUserLimitV2Period } from '@/base/enums'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetActiveDepositLimits } from '@/store/api/deposit-limits'
import type { ActiveDepositLimits } from '@/store/operations/deposit-limits'

export const getDepositLimitForPeriod = (limits: ActiveDepositLimits | undefined, period: EUserLimitV2Period) =>
  limits?.[uncapitalize(period)] ?? undefined

/** The deposit limits in force. Every screen reads them anew: their use changes with each deposit. */
export function useActiveDepositLimits() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  return useGetActiveDepositLimits({ query: { enabled: isLoggedIn } })
}
