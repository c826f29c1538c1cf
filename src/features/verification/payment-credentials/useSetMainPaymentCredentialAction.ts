import { refreshAccounts } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetPaymentCredentialByIdHook, useSetMainPaymentCredentialHook } from '@/store/api/payment-credentials'

/** Makes a credential the player's main one; it is done once the screens can show that. */
export function useSetMainPaymentCredentialAction(credentialId: number) {
  const { t } = useTranslation()
  const setMain = useSetMainPaymentCredentialHook()
  const readCredential = useGetPaymentCredentialByIdHook()
  const { run, isRunning } = useWrite({
    changes: ['mainPaymentCredential'],
    run: () => setMain(credentialId),
    lookUp: { find: async () => !!(await readCredential(credentialId)).isMain },
    toastId: 'SetMainPaymentCredentialToast',
    success: t('profile.verifications.paymentCredentials.setMainPaymentCredential.successMessage'),
    refusal: {
      group: 'profile.verifications.paymentCredentials.setMainPaymentCredential.error',
      general: 'profile.verifications.paymentCredentials.setMainPaymentCredential.error.default',
    },
    refresh: refreshAccounts,
  })
  return { setAsDefault: () => run(), isPending: isRunning }
}
