import { findTextKey, useTranslation } from '@/i18n/useTranslation'

/** Names a payment method by the back end's word for it; one without a text keeps that word. */
export function useGetPaymentMethodName() {
  const { t } = useTranslation()
  return (method: string) => {
    // In `lastPaymentMethod` the back end writes the one-click method as "BCMCWip".
    const key = findTextKey('profile.deposit.paymentMethod', method === 'BCMCWip' ? 'BCMC-WIP' : method)
    return key ? t(key) : method
  }
}
