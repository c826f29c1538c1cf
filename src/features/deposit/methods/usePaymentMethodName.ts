import { findTextGroup, findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { isSpainBankTransfer } from './depositMethods'

const group = 'profile.deposit.paymentMethod'

/** The name that a provider gives its method, else that of the method as such. */
export function usePaymentMethodName(depositMethod?: Pick<DepositPaymentMethod, 'id' | 'method' | 'provider'>) {
  const { t } = useTranslation()
  if (!depositMethod) return ''
  const { id, method, provider } = depositMethod
  if (isSpainBankTransfer(id)) return t(`${group}.spainBankTransfer`)

  const providerGroup = findTextGroup(`${group}.paymentProvider`, provider)
  const key = (providerGroup && findTextKey(providerGroup, method)) ?? findTextKey(group, method)
  return key ? t(key) : method
}
