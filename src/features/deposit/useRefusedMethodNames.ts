import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/records/deposits'

const group = 'profile.deposit.paymentMethod'

/** What the texts about refused deposits mention. */
export function useRefusedMethodNames(depositMethod?: DepositPaymentMethod) {
  const { t } = useTranslation()
  const { method, lastPaymentMethod } = depositMethod ?? {}
  const getName = (value?: string | null) => {
    const key = findTextKey(group, value)
    return key ? t(key) : value
  }
  return {
    method: getName(method) ?? '',
    // Only here the back end writes the one-click method so.
    lastPaymentMethod:
      getName(lastPaymentMethod === 'BCMCWip' ? 'BCMC-WIP' : lastPaymentMethod) ||
      t('profile.deposit.unknownLastPaymentMethod'),
  }
}
