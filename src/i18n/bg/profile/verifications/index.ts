import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Самоличност',
  uploadIdentityVerificationDocumentsScreenTitle: 'Качване на документи',
  addressListItemTitle: 'Адрес',
  bankAccountListItemTitle: 'Банкова сметка',
  walletListItemTitle: 'Портфейл',
  financialListItemTitle: 'Финансово състояние',
  paymentCredentialsListItemTitle: 'Данни за плащане',
  addPaymentCredentialActionsScreenTitle: 'Добавяне на {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Добавяне на {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Качване на документи',
  paymentCredentialDetailsScreenTitle: 'Вашите данни',
  checkinVerificationScreenTitle: 'Сканиране на документи',
  veridasVerificationScreenTitle: 'Сканиране на документи',
  microblinkVerificationScreenTitle: 'Сканиране на документ',
  declinedDocumentDescription: 'Имаше проблем с документа Ви. Вижте подробностите в имейла си и изпратете нов.',
  verificationType: {
    identity: 'Самоличност',
    address: 'Адрес',
    bankAccount: 'Банкова сметка',
    wallet: 'Портфейл',
    solvency: 'Платежоспособност',
    financial: 'Финансово състояние',
    email: 'Имейл адрес',
    paymentCredential: 'Данни за плащане',
  },
  verificationStatus: {
    unverified: 'Непотвърдено',
    needsVerification: 'Нужна е верификация',
    waitingForApproval: 'Очаква одобрение',
    verified: 'Потвърдено',
    declined: 'Отказано',
    verifiedByDeposit: 'Потвърдено с депозит',
    verifiedByItsMe: 'Потвърдено с itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
