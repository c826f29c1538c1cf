import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identitet',
  uploadIdentityVerificationDocumentsScreenTitle: 'Upload dine dokumenter',
  addressListItemTitle: 'Adresse',
  bankAccountListItemTitle: 'Bankkonto',
  walletListItemTitle: 'Wallet',
  financialListItemTitle: 'Økonomi',
  paymentCredentialsListItemTitle: 'Betalingsoplysninger',
  addPaymentCredentialActionsScreenTitle: 'Tilføj {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Tilføj {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Upload dine dokumenter',
  paymentCredentialDetailsScreenTitle: 'Dine oplysninger',
  checkinVerificationScreenTitle: 'Scan id-dokumenter',
  veridasVerificationScreenTitle: 'Scan id-dokumenter',
  microblinkVerificationScreenTitle: 'Scan dit dokument',
  declinedDocumentDescription: 'Der var et problem med dit dokument. Se detaljerne i din e-mail, og send et nyt.',
  verificationType: {
    identity: 'Identitet',
    address: 'Adresse',
    bankAccount: 'Bankkonto',
    wallet: 'Wallet',
    solvency: 'Solvens',
    financial: 'Økonomi',
    email: 'E-mailadresse',
    paymentCredential: 'Betalingsoplysninger',
  },
  verificationStatus: {
    unverified: 'Ikke verificeret',
    needsVerification: 'Skal verificeres',
    waitingForApproval: 'Afventer godkendelse',
    verified: 'Verificeret',
    declined: 'Afvist',
    verifiedByDeposit: 'Verificeret ved indbetaling',
    verifiedByItsMe: 'Verificeret med itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
