import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Tożsamość',
  uploadIdentityVerificationDocumentsScreenTitle: 'Prześlij dokumenty',
  addressListItemTitle: 'Adres',
  bankAccountListItemTitle: 'Konto bankowe',
  walletListItemTitle: 'Portfel',
  financialListItemTitle: 'Sytuacja finansowa',
  paymentCredentialsListItemTitle: 'Dane płatnicze',
  addPaymentCredentialActionsScreenTitle: 'Dodaj: {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Dodaj: {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Prześlij dokumenty',
  paymentCredentialDetailsScreenTitle: 'Twoje dane',
  checkinVerificationScreenTitle: 'Skanowanie dokumentów',
  veridasVerificationScreenTitle: 'Skanowanie dokumentów',
  microblinkVerificationScreenTitle: 'Zeskanuj dokument',
  declinedDocumentDescription:
    'Wystąpił problem z Twoim dokumentem. Szczegóły znajdziesz w e-mailu. Prześlij nowy dokument.',
  verificationType: {
    identity: 'Tożsamość',
    address: 'Adres',
    bankAccount: 'Konto bankowe',
    wallet: 'Portfel',
    solvency: 'Wypłacalność',
    financial: 'Sytuacja finansowa',
    email: 'Adres e-mail',
    paymentCredential: 'Dane płatnicze',
  },
  verificationStatus: {
    unverified: 'Niezweryfikowano',
    needsVerification: 'Wymaga weryfikacji',
    waitingForApproval: 'Oczekuje na zatwierdzenie',
    verified: 'Zweryfikowano',
    declined: 'Odrzucono',
    verifiedByDeposit: 'Zweryfikowano wpłatą',
    verifiedByItsMe: 'Zweryfikowano przez itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
