import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Kimlik',
  uploadIdentityVerificationDocumentsScreenTitle: 'Belgelerinizi yükleyin',
  addressListItemTitle: 'Adres',
  bankAccountListItemTitle: 'Banka hesabı',
  walletListItemTitle: 'Cüzdan',
  financialListItemTitle: 'Mali durum',
  paymentCredentialsListItemTitle: 'Ödeme bilgileri',
  addPaymentCredentialActionsScreenTitle: 'Yeni {{credentialType}} ekle',
  addPaymentCredentialScreenTitle: 'Yeni {{credentialType}} ekle',
  uploadPaymentCredentialDocumentsScreenTitle: 'Belgelerinizi yükleyin',
  paymentCredentialDetailsScreenTitle: 'Bilgileriniz',
  checkinVerificationScreenTitle: 'Kimlik belgelerini tara',
  veridasVerificationScreenTitle: 'Kimlik belgelerini tara',
  microblinkVerificationScreenTitle: 'Belgenizi tarayın',
  declinedDocumentDescription:
    'Belgenizle ilgili bir sorun oluştu. Ayrıntılar için e-postanıza bakın ve yeni bir belge gönderin.',
  verificationType: {
    identity: 'Kimlik',
    address: 'Adres',
    bankAccount: 'Banka hesabı',
    wallet: 'Cüzdan',
    solvency: 'Ödeme gücü',
    financial: 'Mali durum',
    email: 'E-posta adresi',
    paymentCredential: 'Ödeme bilgileri',
  },
  verificationStatus: {
    unverified: 'Doğrulanmadı',
    needsVerification: 'Doğrulama gerekli',
    waitingForApproval: 'Onay bekliyor',
    verified: 'Doğrulandı',
    declined: 'Reddedildi',
    verifiedByDeposit: 'Para yatırılarak doğrulandı',
    verifiedByItsMe: 'itsme® ile doğrulandı',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
