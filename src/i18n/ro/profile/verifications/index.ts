import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identitate',
  uploadIdentityVerificationDocumentsScreenTitle: 'Încarcă documentele',
  addressListItemTitle: 'Adresă',
  bankAccountListItemTitle: 'Cont bancar',
  walletListItemTitle: 'Portofel',
  financialListItemTitle: 'Situație financiară',
  paymentCredentialsListItemTitle: 'Date de plată',
  addPaymentCredentialActionsScreenTitle: 'Adaugă {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Adaugă {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Încarcă documentele',
  paymentCredentialDetailsScreenTitle: 'Datele tale',
  checkinVerificationScreenTitle: 'Scanează actele',
  veridasVerificationScreenTitle: 'Scanează actele',
  microblinkVerificationScreenTitle: 'Scanează documentul',
  declinedDocumentDescription: 'A apărut o problemă cu documentul tău. Vezi detaliile în e-mail și trimite unul nou.',
  verificationType: {
    identity: 'Identitate',
    address: 'Adresă',
    bankAccount: 'Cont bancar',
    wallet: 'Portofel',
    solvency: 'Solvabilitate',
    financial: 'Situație financiară',
    email: 'Adresă de e-mail',
    paymentCredential: 'Date de plată',
  },
  verificationStatus: {
    unverified: 'Neverificat',
    needsVerification: 'Necesită verificare',
    waitingForApproval: 'În curs de aprobare',
    verified: 'Verificat',
    declined: 'Respins',
    verifiedByDeposit: 'Verificat prin depunere',
    verifiedByItsMe: 'Verificat prin itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
