import { getNameInSentence } from '@/common/payments/getNameInSentence'
import { useGetPaymentMethodName } from '@/common/payments/useGetPaymentMethodName'
import { useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/operations/deposits'

/** What the texts about refused deposits mention. */
export function useRefusedMethodNames(depositMethod?: DepositPaymentMethod) {
  const { t } = useTranslation()
  const getName = useGetPaymentMethodName()
  const { method, lastPaymentMethod } = depositMethod ?? {}
  return {
    method: method ? getName(method) : '',
    lastPaymentMethod: lastPaymentMethod
      ? getNameInSentence(getName(lastPaymentMethod), lastPaymentMethod)
      : t('profile.deposit.unknownLastPaymentMethod'),
  }
}
