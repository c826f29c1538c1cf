import type { EPaymentCredentialType } from '@/store/enums'
import { read, write } from '@/store/operation'
import type { VerificationFile } from '@/store/records/account'
import type {
  ArchivePaymentCredentialRequest,
  CreatePaymentCredentialRequest,
  PaymentCredentialActionOverview,
  PaymentCredentialItem,
} from '@/store/records/payment-credentials'

export const paymentCredentials = {
  /** The credentials that serve one withdrawal method; an empty id is sent too. */
  GetPaymentCredentials: read('/payment-credentials')
    .query<{ paymentMethodId: string }>()
    .answer<PaymentCredentialItem[]>(),
  CreatePaymentCredential: write('POST', '/payment-credentials').body<CreatePaymentCredentialRequest>(),
  GetPaymentCredentialById: read('/payment-credentials/{credentialId}').answer<PaymentCredentialItem>(),
  ArchivePaymentCredentialById: write(
    'DELETE',
    '/payment-credentials/{credentialId}/archive',
  ).body<ArchivePaymentCredentialRequest>(),
  SetMainPaymentCredential: write('PUT', '/payment-credentials/{credentialId}/main'),
  GetPaymentCredentialActions: read('/payment-credentials/actions').answer<PaymentCredentialActionOverview[]>(),
  ListPaymentCredentials: read('/payment-credentials/details')
    .query<{ type?: EPaymentCredentialType }>()
    .answer<PaymentCredentialItem[]>(),
  UploadPaymentCredentialVerificationFile: write(
    'POST',
    '/payment-credentials/{credentialId}/documents',
  ).body<VerificationFile>(),
}
