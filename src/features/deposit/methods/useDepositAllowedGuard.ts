import { useQueryClient } from '@tanstack/react-query'
import { navigationRef } from '@/core/links/navigationRef'
import { refreshMoney } from '@/core/reading/refreshes'
import { useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { useDepositMethodNotAllowedErrorMessage } from './useDepositMethodNotAllowedErrorMessage'
import { useDepositRefusalAction } from './useDepositRefusalAction'

/** Runs a deposit by this method, or says why the player may not use it now: `guard(deposit)`. */
export function useDepositAllowedGuard(method?: DepositPaymentMethod) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const description = useDepositMethodNotAllowedErrorMessage(method)
  const wayOut = useDepositRefusalAction(method?.notAllowedReasons?.[0])

  return (deposit: () => unknown) => {
    if (method?.allowed) return void deposit()
    // Read again, because the reason may be gone when the player tries again.
    void refreshMoney(client)
    navigationRef.navigate('AlertFormSheet', {
      title: t('profile.deposit.depositNotAllowedTitle'),
      description,
      ...(wayOut && {
        confirmButtonText: wayOut.label,
        cancelButtonText: t('profile.deposit.bankAccountUnverifiedCancelButton'),
        onPressConfirm: wayOut.action,
      }),
    })
  }
}
