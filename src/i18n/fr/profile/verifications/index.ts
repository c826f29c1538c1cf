import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identité',
  uploadIdentityVerificationDocumentsScreenTitle: 'Envoyez vos documents',
  addressListItemTitle: 'Adresse',
  bankAccountListItemTitle: 'Compte bancaire',
  walletListItemTitle: 'Portefeuille',
  financialListItemTitle: 'Situation financière',
  paymentCredentialsListItemTitle: 'Coordonnées de paiement',
  addPaymentCredentialActionsScreenTitle: 'Ajouter : {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Ajouter : {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Envoyez vos documents',
  paymentCredentialDetailsScreenTitle: 'Vos informations',
  checkinVerificationScreenTitle: 'Scannez vos documents',
  veridasVerificationScreenTitle: 'Scannez vos documents',
  microblinkVerificationScreenTitle: 'Scannez votre document',
  declinedDocumentDescription:
    'Il y a eu un problème avec votre document. Consultez vos e-mails pour plus de détails et envoyez-en un nouveau.',
  verificationType: {
    identity: 'Identité',
    address: 'Adresse',
    bankAccount: 'Compte bancaire',
    wallet: 'Portefeuille',
    solvency: 'Solvabilité',
    financial: 'Situation financière',
    email: 'Adresse e-mail',
    paymentCredential: 'Coordonnées de paiement',
  },
  verificationStatus: {
    unverified: 'Non vérifiée',
    needsVerification: 'À vérifier',
    waitingForApproval: "En attente d'approbation",
    verified: 'Vérifiée',
    declined: 'Refusée',
    verifiedByDeposit: 'Vérifiée par dépôt',
    verifiedByItsMe: 'Vérifiée par itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
