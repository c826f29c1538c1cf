import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'ตัวตน',
  uploadIdentityVerificationDocumentsScreenTitle: 'อัปโหลดเอกสาร',
  addressListItemTitle: 'ที่อยู่',
  bankAccountListItemTitle: 'บัญชีธนาคาร',
  walletListItemTitle: 'วอลเล็ต',
  financialListItemTitle: 'สถานะทางการเงิน',
  paymentCredentialsListItemTitle: 'ข้อมูลการชำระเงิน',
  addPaymentCredentialActionsScreenTitle: 'เพิ่ม {{credentialType}}',
  addPaymentCredentialScreenTitle: 'เพิ่ม {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'อัปโหลดเอกสาร',
  paymentCredentialDetailsScreenTitle: 'ข้อมูลของคุณ',
  checkinVerificationScreenTitle: 'สแกนเอกสารยืนยันตัวตน',
  veridasVerificationScreenTitle: 'สแกนเอกสารยืนยันตัวตน',
  microblinkVerificationScreenTitle: 'สแกนเอกสาร',
  declinedDocumentDescription: 'เอกสารของคุณมีปัญหา โปรดดูรายละเอียดในอีเมลแล้วส่งเอกสารใหม่',
  verificationType: {
    identity: 'ตัวตน',
    address: 'ที่อยู่',
    bankAccount: 'บัญชีธนาคาร',
    wallet: 'วอลเล็ต',
    solvency: 'ความสามารถทางการเงิน',
    financial: 'สถานะทางการเงิน',
    email: 'อีเมล',
    paymentCredential: 'ข้อมูลการชำระเงิน',
  },
  verificationStatus: {
    unverified: 'ยังไม่ได้ยืนยัน',
    needsVerification: 'ต้องยืนยัน',
    waitingForApproval: 'รอการอนุมัติ',
    verified: 'ยืนยันแล้ว',
    declined: 'ไม่ผ่าน',
    verifiedByDeposit: 'ยืนยันด้วยการฝาก',
    verifiedByItsMe: 'ยืนยันด้วย itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
