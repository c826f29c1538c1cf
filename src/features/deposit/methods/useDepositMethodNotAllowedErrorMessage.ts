import { getRefusalName } from '@/common/payments/getRefusalName'
import { getRefusalText } from '@/i18n/getRefusalText'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { useRefusedMethodNames } from './useRefusedMethodNames'

/** Why the player may not use a method now; empty for one that is allowed. */
export function useDepositMethodNotAllowedErrorMessage(method?: DepositPaymentMethod) {
  const values = useRefusedMethodNames(method)
  if (!method || method.allowed) return ''
  const reason = getRefusalName(method.notAllowedReasons?.[0], method)
  return getRefusalText(reason, { group: 'profile.deposit.depositNotAllowedReason', values })
}
