import { useAccountForm } from '@/common/account/useAccountForm'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useParams } from '@/core/screens/useParams'
import { useTranslation } from '@/i18n/useTranslation'
import { useCreatePaymentCredential } from '@/store/api/payment-credentials'
import type { EPaymentCredentialIdentifierType } from '@/store/enums'
import { useDropBeneath } from '../useDropBeneath'
import { findIdentifierFault } from './credentialRules'

/** The form that registers a credential; the identifier goes out as the player typed it. */
export function useAddPaymentCredentialForm(identifierType?: EPaymentCredentialIdentifierType) {
  const { t } = useTranslation()
  const { type } = useParams('AddPaymentCredential')
  const { mutateAsync } = useCreatePaymentCredential()
  return useAccountForm({
    changes: ['paymentCredentials'],
    initialValues: { identifier: '', accountHolderName: '' },
    validate({ identifier, accountHolderName }) {
      const fault = findIdentifierFault(identifierType, identifier)
      return {
        identifier: fault && t(fault),
        accountHolderName: accountHolderName ? undefined : t('common.validation.accountHolder.required'),
      }
    },
    send: values => mutateAsync({ data: { type, ...values } }),
    toastId: 'AddPaymentCredentialToast',
    // The new credential stands in the list.
    success: '',
    refusal: {
      group: 'profile.verifications.paymentCredentials.addPaymentCredential.createPaymentCredentialBadRequestType',
    },
    refresh: refreshAccounts,
    onSuccess: useDropBeneath('PaymentCredentialActions'),
  })
}
