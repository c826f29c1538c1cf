import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Danh tính',
  uploadIdentityVerificationDocumentsScreenTitle: 'Tải tài liệu lên',
  addressListItemTitle: 'Địa chỉ',
  bankAccountListItemTitle: 'Tài khoản ngân hàng',
  walletListItemTitle: 'Ví',
  financialListItemTitle: 'Tình hình tài chính',
  paymentCredentialsListItemTitle: 'Thông tin thanh toán',
  addPaymentCredentialActionsScreenTitle: 'Thêm {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Thêm {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Tải tài liệu lên',
  paymentCredentialDetailsScreenTitle: 'Thông tin của bạn',
  checkinVerificationScreenTitle: 'Quét giấy tờ tùy thân',
  veridasVerificationScreenTitle: 'Quét giấy tờ tùy thân',
  microblinkVerificationScreenTitle: 'Quét giấy tờ của bạn',
  declinedDocumentDescription: 'Tài liệu của bạn có vấn đề. Vui lòng xem chi tiết trong e-mail và gửi tài liệu mới.',
  verificationType: {
    identity: 'Danh tính',
    address: 'Địa chỉ',
    bankAccount: 'Tài khoản ngân hàng',
    wallet: 'Ví',
    solvency: 'Khả năng tài chính',
    financial: 'Tình hình tài chính',
    email: 'Địa chỉ email',
    paymentCredential: 'Thông tin thanh toán',
  },
  verificationStatus: {
    unverified: 'Chưa xác minh',
    needsVerification: 'Cần xác minh',
    waitingForApproval: 'Đang chờ phê duyệt',
    verified: 'Đã xác minh',
    declined: 'Bị từ chối',
    verifiedByDeposit: 'Đã xác minh qua nạp tiền',
    verifiedByItsMe: 'Đã xác minh bằng itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
