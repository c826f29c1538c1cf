import type {
  EPaymentCredentialActions,
  EPaymentCredentialIdentifierType,
  EPaymentCredentialType,
  EVerificationStatus,
} from '@/base/enums'
import { read, write } from '@/store/operation'
import type { VerificationFile } from './account'

/** A registered means of payment. */
export type PaymentCredentialItem = {
  id: number
  credentialType: EPaymentCredentialType
  /** An IBAN, card number, wallet e-mail or wallet id. */
  identifier?: string
  accountHolderName?: string
  status: EVerificationStatus
  isMain: boolean
  customDetails?: { expDate?: string }
  verificationDocumentCount?: number
  verificationDocuments?: { documentItems?: { id: number; fileName: string }[] }
  /** The two that follow come only with the credentials of one withdrawal method. */
  requiresMethodSpecificCredential?: boolean
  hasMethodSpecificCredential?: boolean
}

/** What the player may do with credentials of one type. */
export type PaymentCredentialActionOverview = {
  credentialType: EPaymentCredentialType
  allowedActions?: EPaymentCredentialActions[]
  /** What identifies a credential of this type; absent when nothing does. */
  identifierType?: EPaymentCredentialIdentifierType
  nbOfAllowedDocuments?: number
}

export type CreatePaymentCredentialRequest = {
  type: EPaymentCredentialType
  identifier: string
  accountHolderName: string
}

export type ArchivePaymentCredentialRequest = {
  reason: string
}

export const paymentCredentials = {
  /** The credentials that serve one withdrawal method; an empty id is sent too. */
  GetPaymentCredentials: read('/payment-credentials')
    .query<{ paymentMethodId: string }>()
    .list<PaymentCredentialItem>(),
  CreatePaymentCredential: write('POST', '/payment-credentials').body<CreatePaymentCredentialRequest>(),
  GetPaymentCredentialById: read('/payment-credentials/{credentialId}').answer<PaymentCredentialItem>(),
  ArchivePaymentCredentialById: write(
    'DELETE',
    '/payment-credentials/{credentialId}/archive',
  ).body<ArchivePaymentCredentialRequest>(),
  SetMainPaymentCredential: write('PUT', '/payment-credentials/{credentialId}/main'),
  GetPaymentCredentialActions: read('/payment-credentials/actions').list<PaymentCredentialActionOverview>(),
  ListPaymentCredentials: read('/payment-credentials/details')
    .query<{ type?: EPaymentCredentialType }>()
    .list<PaymentCredentialItem>(),
  UploadPaymentCredentialVerificationFile: write(
    'POST',
    '/payment-credentials/{credentialId}/documents',
  ).body<VerificationFile>(),
}
