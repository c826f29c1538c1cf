import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identiteit',
  uploadIdentityVerificationDocumentsScreenTitle: 'Upload je documenten',
  addressListItemTitle: 'Adres',
  bankAccountListItemTitle: 'Bankrekening',
  walletListItemTitle: 'E-wallet',
  financialListItemTitle: 'Financiële situatie',
  paymentCredentialsListItemTitle: 'Betaalgegevens',
  addPaymentCredentialActionsScreenTitle: 'Voeg {{credentialType}} toe',
  addPaymentCredentialScreenTitle: 'Voeg {{credentialType}} toe',
  uploadPaymentCredentialDocumentsScreenTitle: 'Upload je documenten',
  paymentCredentialDetailsScreenTitle: 'Je gegevens',
  checkinVerificationScreenTitle: 'Identiteitsbewijs scannen',
  veridasVerificationScreenTitle: 'Identiteitsbewijs scannen',
  microblinkVerificationScreenTitle: 'Scan je document',
  declinedDocumentDescription:
    'Er was een probleem met je document. Kijk in je e-mail voor details en stuur een nieuw document.',
  verificationType: {
    identity: 'Identiteit',
    address: 'Adres',
    bankAccount: 'Bankrekening',
    wallet: 'E-wallet',
    solvency: 'Solvabiliteit',
    financial: 'Financiële situatie',
    email: 'E-mailadres',
    paymentCredential: 'Betaalgegevens',
  },
  verificationStatus: {
    unverified: 'Niet geverifieerd',
    needsVerification: 'Verificatie nodig',
    waitingForApproval: 'Wacht op goedkeuring',
    verified: 'Geverifieerd',
    declined: 'Afgewezen',
    verifiedByDeposit: 'Geverifieerd door storting',
    verifiedByItsMe: 'Geverifieerd door itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
