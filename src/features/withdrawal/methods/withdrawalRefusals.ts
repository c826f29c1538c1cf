import { EReasonNotAllowedToPlay, findMember } from '@/base/enums'
import { getNameInSentence } from '@/common/payments/getNameInSentence'
import { getRefusalName } from '@/common/payments/getRefusalName'
import { useGetPaymentMethodName } from '@/common/payments/useGetPaymentMethodName'
import { useReasonNotAllowedToPlayAction } from '@/common/play/useReasonNotAllowedToPlayAction'
import { useLicence } from '@/core/settings/useLicence'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTranslation } from '@/i18n/useTranslation'
import { getReason } from '@/store/helpers/getReason'
import type { WithdrawalMethod } from './findMethod'
import { useWithdrawalMethodTexts } from './useWithdrawalMethodTexts'

/** What the texts about refused withdrawals mention. */
function useRefusalValues(method?: WithdrawalMethod) {
  const { t } = useTranslation()
  const getName = useGetPaymentMethodName()
  const { title } = useWithdrawalMethodTexts(method)
  const source = method?.lastPaymentMethod
  return {
    method: title,
    lastPaymentMethod: source
      ? getNameInSentence(getName(source), source)
      : t('profile.withdraw.unknownLastPaymentMethod'),
  }
}

/** Why the player may not use a method now; empty for one that is allowed. */
export function useWithdrawalMethodNotAllowedErrorMessage(method: WithdrawalMethod) {
  const values = useRefusalValues(method)
  if (method.allowed) return ''
  const reason = getRefusalName(method.notAllowedReasons?.[0], method)
  return getRefusalText(reason, { group: 'profile.withdraw.withdrawalNotAllowedReason', values })
}

/** Refusals that have another name where they keep a player from playing. */
const otherNames: Partial<Record<string, EReasonNotAllowedToPlay>> = {
  DomicileNotVerified: 'AddressNotVerified',
  NoIbanNumberForUser: 'BankAccountNotVerified',
  PaymentCredentialNotVerified: 'BankAccountNotVerified',
}

/** The way out of a refusal, if the player has one. */
export const useWithdrawalRefusalAction = (reason = '') =>
  useReasonNotAllowedToPlayAction(otherNames[reason] ?? findMember(EReasonNotAllowedToPlay, reason))

/** How a start that was refused is put into words. */
export function useStartRefusal(method?: WithdrawalMethod) {
  const values = useRefusalValues(method)
  const { canCancelWithdrawals } = useLicence()
  return {
    getReason(error: unknown) {
      const name = getRefusalName(getReason(error), method)
      // Where a withdrawal can't be taken back, nobody is told to cancel one.
      return name === 'MaxPendingWithdrawalsReached' && !canCancelWithdrawals ? `${name}NoCancellation` : name
    },
    refusal: { group: 'profile.withdraw.withdrawalStartedErrorReason', values } as const,
  }
}
