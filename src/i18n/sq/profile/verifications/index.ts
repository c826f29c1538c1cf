import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identiteti',
  uploadIdentityVerificationDocumentsScreenTitle: 'Ngarko dokumentet',
  addressListItemTitle: 'Adresa',
  bankAccountListItemTitle: 'Llogaria bankare',
  walletListItemTitle: 'Portofoli',
  financialListItemTitle: 'Gjendja financiare',
  paymentCredentialsListItemTitle: 'Të dhënat e pagesës',
  addPaymentCredentialActionsScreenTitle: 'Shto {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Shto {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Ngarko dokumentet',
  paymentCredentialDetailsScreenTitle: 'Të dhënat tuaja',
  checkinVerificationScreenTitle: 'Skano dokumentet',
  veridasVerificationScreenTitle: 'Skano dokumentet',
  microblinkVerificationScreenTitle: 'Skano dokumentin',
  declinedDocumentDescription: 'Pati një problem me dokumentin tuaj. Shihni hollësitë në e-mail dhe dërgoni një të ri.',
  verificationType: {
    identity: 'Identiteti',
    address: 'Adresa',
    bankAccount: 'Llogaria bankare',
    wallet: 'Portofoli',
    solvency: 'Aftësia paguese',
    financial: 'Gjendja financiare',
    email: 'Adresa e e-mailit',
    paymentCredential: 'Të dhënat e pagesës',
  },
  verificationStatus: {
    unverified: 'Pa verifikuar',
    needsVerification: 'Duhet verifikim',
    waitingForApproval: 'Në pritje të miratimit',
    verified: 'Verifikuar',
    declined: 'Refuzuar',
    verifiedByDeposit: 'Verifikuar me depozitë',
    verifiedByItsMe: 'Verifikuar me itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
