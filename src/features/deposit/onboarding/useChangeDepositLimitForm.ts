import type { EUserLimitV2Period } from '@/base/enums'
import { useCheckDepositLimit } from '@/common/limits/useCheckDepositLimit'
import { useLimitForm } from '@/common/limits/useLimitForm'

/** The form for a new deposit limit of one period. */
export function useChangeDepositLimitForm(
  period: EUserLimitV2Period,
  onSubmit: (limit: number) => void | Promise<void>,
) {
  const check = useCheckDepositLimit()
  return useLimitForm({ check: limit => check(limit, period), onSubmit })
}
