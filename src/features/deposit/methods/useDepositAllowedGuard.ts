import { useQueryClient } from '@tanstack/react-query'
import { navigationRef } from '@/core/links/navigationRef'
import { openFromSheet } from '@/core/links/openFromSheet'
import { refreshMoney } from '@/core/reading/refreshes'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { useDepositMethodNotAllowedErrorMessage } from './useDepositMethodNotAllowedErrorMessage'

/** Runs a deposit by this method, or says why the player may not use it now: `guard(deposit)`. */
export function useDepositAllowedGuard(method?: DepositPaymentMethod) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const description = useDepositMethodNotAllowedErrorMessage(method)
  const hasCredentials = useConfigurationSettings()?.features?.paymentSettings?.paymentCredentialsEnabled

  return (deposit: () => unknown) => {
    if (method?.allowed) return void deposit()
    // Read again, because the reason may be gone when the player tries again.
    void refreshMoney(client)
    const canVerify = method?.notAllowedReasons?.[0] === 'MainAccountNotVerified'
    navigationRef.navigate('AlertFormSheet', {
      title: t('profile.deposit.depositNotAllowedTitle'),
      description,
      ...(canVerify && {
        confirmButtonText: hasCredentials
          ? t('profile.deposit.paymentCredentialsUnverifiedConfirmButton')
          : t('profile.deposit.bankAccountUnverifiedConfirmButton'),
        cancelButtonText: t('profile.deposit.bankAccountUnverifiedCancelButton'),
        onPressConfirm: () => openFromSheet(hasCredentials ? 'PaymentCredentials' : 'CurrentBankAccount'),
      }),
    })
  }
}
