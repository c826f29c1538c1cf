import { useQueryClient } from '@tanstack/react-query'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useSetMainPaymentCredential } from '@/store/api/payment-credentials'

/** Makes a credential the player's main one; it is done once the screens can show that. */
export function useSetMainPaymentCredentialAction(credentialId: number) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { mutateAsync } = useSetMainPaymentCredential()
  const { run, isRunning } = useWrite({
    run: () => mutateAsync({ credentialId }),
    toastId: 'SetMainPaymentCredentialToast',
    success: t('profile.verifications.paymentCredentials.setMainPaymentCredential.successMessage'),
    refusal: {
      group: 'profile.verifications.paymentCredentials.setMainPaymentCredential.error',
      general: 'profile.verifications.paymentCredentials.setMainPaymentCredential.error.default',
    },
    onSuccess: () => refreshAccounts(client),
  })
  return { setAsDefault: () => run(), isPending: isRunning }
}
