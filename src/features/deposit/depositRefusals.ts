import { findTextKey } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/records/deposits'

const group = 'profile.deposit.depositStartedErrorReason'

/** The reason as the texts call it: money in a closed loop is bound to a method, or else to the balance. */
export function getRefusalName(reason?: string, method?: DepositPaymentMethod) {
  if (reason !== 'ClosedLoopCheck') return reason
  return method?.closedLoopMethod ? 'closedLoopCheckMethod' : 'closedLoopCheckBalance'
}

export type StartDepositFailure = { depositMethod?: DepositPaymentMethod; isError: boolean; error: unknown }

/** The text for the start of a deposit that failed. */
export function getStartDepositErrorKey({ depositMethod, isError, error }: StartDepositFailure) {
  if (!isError) return undefined
  const reason = (error as { errorReason?: string } | null | undefined)?.errorReason
  const name = getRefusalName(reason, depositMethod)
  // What only the Spanish licence asks for has a text of its own.
  return findTextKey(`${group}.DGOJ`, name) ?? findTextKey(group, name) ?? 'common.somethingWentWrongErrorMessage'
}
