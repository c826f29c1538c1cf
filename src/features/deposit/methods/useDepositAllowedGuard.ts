import { navigationRef } from '@/core/links/navigationRef'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { leaveDepositFor } from '../leaveDepositFor'
import { useDepositMethodNotAllowedErrorMessage } from './useDepositMethodNotAllowedErrorMessage'

/** Runs a deposit by this method, or says why the player may not use it now: `guard(deposit)`. */
export function useDepositAllowedGuard(method?: DepositPaymentMethod) {
  const { t } = useTranslation()
  const description = useDepositMethodNotAllowedErrorMessage(method)
  const hasCredentials = useConfigurationSettings()?.features?.paymentSettings?.paymentCredentialsEnabled

  return (deposit: () => unknown) => {
    if (method?.allowed) return void deposit()
    const canVerify = method?.notAllowedReasons?.[0] === 'MainAccountNotVerified'
    navigationRef.navigate('AlertFormSheet', {
      title: t('profile.deposit.depositNotAllowedTitle'),
      description,
      ...(canVerify && {
        confirmButtonText: hasCredentials
          ? t('profile.deposit.paymentCredentialsUnverifiedConfirmButton')
          : t('profile.deposit.bankAccountUnverifiedConfirmButton'),
        cancelButtonText: t('profile.deposit.bankAccountUnverifiedCancelButton'),
        onPressConfirm: () => leaveDepositFor(hasCredentials ? 'PaymentCredentials' : 'CurrentBankAccount'),
      }),
    })
  }
}
