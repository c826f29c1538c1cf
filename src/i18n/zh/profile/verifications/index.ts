import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: '身份',
  uploadIdentityVerificationDocumentsScreenTitle: '上传您的文件',
  addressListItemTitle: '地址',
  bankAccountListItemTitle: '银行账户',
  walletListItemTitle: '钱包',
  financialListItemTitle: '财务状况',
  paymentCredentialsListItemTitle: '支付信息',
  addPaymentCredentialActionsScreenTitle: '添加 {{credentialType}}',
  addPaymentCredentialScreenTitle: '添加 {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: '上传您的文件',
  paymentCredentialDetailsScreenTitle: '您的信息',
  checkinVerificationScreenTitle: '扫描身份证件',
  veridasVerificationScreenTitle: '扫描身份证件',
  microblinkVerificationScreenTitle: '扫描您的证件',
  declinedDocumentDescription: '您的文件存在问题。请查看电子邮件了解详情，并发送新文件。',
  verificationType: {
    identity: '身份',
    address: '地址',
    bankAccount: '银行账户',
    wallet: '钱包',
    solvency: '偿付能力',
    financial: '财务状况',
    email: '电子邮箱',
    paymentCredential: '支付信息',
  },
  verificationStatus: {
    unverified: '未验证',
    needsVerification: '需要验证',
    waitingForApproval: '等待批准',
    verified: '已验证',
    declined: '已拒绝',
    verifiedByDeposit: '已通过存款验证',
    verifiedByItsMe: '已通过 itsme® 验证',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
