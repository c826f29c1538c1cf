import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identität',
  uploadIdentityVerificationDocumentsScreenTitle: 'Dokumente hochladen',
  addressListItemTitle: 'Adresse',
  bankAccountListItemTitle: 'Bankkonto',
  walletListItemTitle: 'Wallet',
  financialListItemTitle: 'Finanzielle Situation',
  paymentCredentialsListItemTitle: 'Zahlungsdaten',
  addPaymentCredentialActionsScreenTitle: '{{credentialType}} hinzufügen',
  addPaymentCredentialScreenTitle: '{{credentialType}} hinzufügen',
  uploadPaymentCredentialDocumentsScreenTitle: 'Dokumente hochladen',
  paymentCredentialDetailsScreenTitle: 'Deine Angaben',
  checkinVerificationScreenTitle: 'Ausweisdokumente scannen',
  veridasVerificationScreenTitle: 'Ausweisdokumente scannen',
  microblinkVerificationScreenTitle: 'Dokument scannen',
  declinedDocumentDescription:
    'Es gab ein Problem mit deinem Dokument. Einzelheiten findest du in deinen E-Mails. Schick uns bitte ein neues.',
  verificationType: {
    identity: 'Identität',
    address: 'Adresse',
    bankAccount: 'Bankkonto',
    wallet: 'Wallet',
    solvency: 'Bonität',
    financial: 'Finanzielle Situation',
    email: 'E-Mail-Adresse',
    paymentCredential: 'Zahlungsdaten',
  },
  verificationStatus: {
    unverified: 'Nicht verifiziert',
    needsVerification: 'Verifizierung erforderlich',
    waitingForApproval: 'Wird geprüft',
    verified: 'Verifiziert',
    declined: 'Abgelehnt',
    verifiedByDeposit: 'Durch Einzahlung verifiziert',
    verifiedByItsMe: 'Mit itsme® verifiziert',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
} as const
