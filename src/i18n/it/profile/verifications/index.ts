import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identità',
  uploadIdentityVerificationDocumentsScreenTitle: 'Carica i tuoi documenti',
  addressListItemTitle: 'Indirizzo',
  bankAccountListItemTitle: 'Conto bancario',
  walletListItemTitle: 'Portafoglio',
  financialListItemTitle: 'Situazione finanziaria',
  paymentCredentialsListItemTitle: 'Dati di pagamento',
  addPaymentCredentialActionsScreenTitle: 'Aggiungi {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Aggiungi {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Carica i tuoi documenti',
  paymentCredentialDetailsScreenTitle: 'I tuoi dati',
  checkinVerificationScreenTitle: "Scansiona i documenti d'identità",
  veridasVerificationScreenTitle: "Scansiona i documenti d'identità",
  microblinkVerificationScreenTitle: 'Scansiona il tuo documento',
  declinedDocumentDescription:
    "C'è stato un problema con il tuo documento. Trovi i dettagli nella tua e-mail. Inviane uno nuovo.",
  verificationType: {
    identity: 'Identità',
    address: 'Indirizzo',
    bankAccount: 'Conto bancario',
    wallet: 'Portafoglio',
    solvency: 'Solvibilità',
    financial: 'Situazione finanziaria',
    email: 'Indirizzo e-mail',
    paymentCredential: 'Dati di pagamento',
  },
  verificationStatus: {
    unverified: 'Non verificato',
    needsVerification: 'Da verificare',
    waitingForApproval: 'In attesa di approvazione',
    verified: 'Verificato',
    declined: 'Rifiutato',
    verifiedByDeposit: 'Verificato con deposito',
    verifiedByItsMe: 'Verificato con itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
