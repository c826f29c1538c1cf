import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Особа',
  uploadIdentityVerificationDocumentsScreenTitle: 'Завантаження документів',
  addressListItemTitle: 'Адреса',
  bankAccountListItemTitle: 'Банківський рахунок',
  walletListItemTitle: 'Гаманець',
  financialListItemTitle: 'Фінансовий стан',
  paymentCredentialsListItemTitle: 'Платіжні дані',
  addPaymentCredentialActionsScreenTitle: 'Додати: {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Додати: {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Завантаження документів',
  paymentCredentialDetailsScreenTitle: 'Ваші дані',
  checkinVerificationScreenTitle: 'Сканування документів',
  veridasVerificationScreenTitle: 'Сканування документів',
  microblinkVerificationScreenTitle: 'Сканування документа',
  declinedDocumentDescription:
    'З вашим документом виникла проблема. Подробиці — у вашій пошті. Надішліть новий документ.',
  verificationType: {
    identity: 'Особа',
    address: 'Адреса',
    bankAccount: 'Банківський рахунок',
    wallet: 'Гаманець',
    solvency: 'Платоспроможність',
    financial: 'Фінансовий стан',
    email: 'Електронна пошта',
    paymentCredential: 'Платіжні дані',
  },
  verificationStatus: {
    unverified: 'Не підтверджено',
    needsVerification: 'Потрібна верифікація',
    waitingForApproval: 'На перевірці',
    verified: 'Підтверджено',
    declined: 'Відхилено',
    verifiedByDeposit: 'Підтверджено депозитом',
    verifiedByItsMe: 'Підтверджено через itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
