import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Личность',
  uploadIdentityVerificationDocumentsScreenTitle: 'Загрузка документов',
  addressListItemTitle: 'Адрес',
  bankAccountListItemTitle: 'Банковский счёт',
  walletListItemTitle: 'Кошелёк',
  financialListItemTitle: 'Финансовое положение',
  paymentCredentialsListItemTitle: 'Платёжные данные',
  addPaymentCredentialActionsScreenTitle: 'Добавить: {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Добавить: {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Загрузка документов',
  paymentCredentialDetailsScreenTitle: 'Ваши данные',
  checkinVerificationScreenTitle: 'Сканирование документов',
  veridasVerificationScreenTitle: 'Сканирование документов',
  microblinkVerificationScreenTitle: 'Сканирование документа',
  declinedDocumentDescription:
    'С вашим документом возникла проблема. Подробности — в вашей почте. Отправьте новый документ.',
  verificationType: {
    identity: 'Личность',
    address: 'Адрес',
    bankAccount: 'Банковский счёт',
    wallet: 'Кошелёк',
    solvency: 'Платёжеспособность',
    financial: 'Финансовое положение',
    email: 'Электронная почта',
    paymentCredential: 'Платёжные данные',
  },
  verificationStatus: {
    unverified: 'Не подтверждено',
    needsVerification: 'Нужно подтвердить',
    waitingForApproval: 'Ожидает одобрения',
    verified: 'Подтверждено',
    declined: 'Отклонено',
    verifiedByDeposit: 'Подтверждено депозитом',
    verifiedByItsMe: 'Подтверждено через itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
} as const
