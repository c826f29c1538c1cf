import type { EPaymentCredentialIdentifierType } from '@/base/enums'
import { useAccountForm } from '@/common/account/useAccountForm'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useParams } from '@/core/screens/useParams'
import { useTranslation } from '@/i18n/useTranslation'
import { useCreatePaymentCredentialHook, useListPaymentCredentialsHook } from '@/store/api/payment-credentials'
import { useDropBeneath } from '../useDropBeneath'
import { findIdentifierFault, isSameIdentifier } from './credentialRules'

/** The form that registers a credential; the identifier goes out as the player typed it. */
export function useAddPaymentCredentialForm(identifierType?: EPaymentCredentialIdentifierType) {
  const { t } = useTranslation()
  const { type } = useParams('AddPaymentCredential')
  const create = useCreatePaymentCredentialHook()
  const readCredentials = useListPaymentCredentialsHook()
  return useAccountForm({
    changes: ['paymentCredentials', type],
    initialValues: { identifier: '', accountHolderName: '' },
    validate({ identifier, accountHolderName }) {
      const fault = findIdentifierFault(identifierType, identifier)
      return {
        identifier: fault && t(fault),
        accountHolderName: accountHolderName ? undefined : t('common.validation.accountHolder.required'),
      }
    },
    send: values => create({ type, ...values }),
    lookUp: {
      before: () => readCredentials({ type }),
      find: async ({ values }, before) =>
        (await readCredentials({ type })).some(
          ({ id, identifier }) => before.every(old => old.id !== id) && isSameIdentifier(identifier, values.identifier),
        ),
    },
    toastId: 'AddPaymentCredentialToast',
    // No message is needed, because the new credential appears in the list.
    success: '',
    refusal: {
      group: 'profile.verifications.paymentCredentials.addPaymentCredential.createPaymentCredentialBadRequestType',
    },
    refresh: refreshAccounts,
    onSuccess: useDropBeneath('PaymentCredentialActions'),
  })
}
