import type { EUserLimitV2Period } from '@/store/enums'
import { useCheckDepositLimit } from './useCheckDepositLimit'
import { useLimitForm } from './useLimitForm'

/** The form for a new deposit limit of one period. */
export function useChangeDepositLimitForm(
  period: EUserLimitV2Period,
  onSubmit: (limit: number) => void | Promise<void>,
) {
  const check = useCheckDepositLimit()
  return useLimitForm({ check: limit => check(limit, period), onSubmit })
}
