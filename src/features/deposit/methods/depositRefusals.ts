import { getRefusalName } from '@/common/payments/getRefusalName'
import { findTextKey } from '@/i18n/useTranslation'
import { getReason } from '@/store/helpers/getReason'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { NotSentError } from '@/store/outage'

const group = 'profile.deposit.depositStartedErrorReason'

export type StartDepositFailure = { depositMethod?: DepositPaymentMethod; isError: boolean; error: unknown }

/** The text for the start of a deposit that failed. Where the law limits unverified players, its reason says what to do. */
export function getStartDepositErrorKey(
  { depositMethod, isError, error }: StartDepositFailure,
  limitsUnverifiedDeposits = false,
) {
  if (!isError) return undefined
  if (error instanceof NotSentError) return 'noInternetConnection.notSentMessage'
  const name = getRefusalName(getReason(error), depositMethod)
  const ownKey = limitsUnverifiedDeposits ? findTextKey(`${group}.DGOJ`, name) : undefined
  return ownKey ?? findTextKey(group, name) ?? 'common.somethingWentWrongErrorMessage'
}
