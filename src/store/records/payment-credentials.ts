import type {
  EPaymentCredentialActions,
  EPaymentCredentialIdentifierType,
  EPaymentCredentialType,
  EVerificationStatus,
} from '@/store/enums'

/** A registered means of payment. */
export type PaymentCredentialItem = {
  id: number
  credentialType: EPaymentCredentialType
  /** An IBAN, card number, wallet e-mail or wallet id. */
  identifier: string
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
