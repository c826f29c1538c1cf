import type { EVerificationStatus } from '@/base/enums'
import type { VerificationFileUploadPermission } from '@/store/operations/account'

/** Whether the player can send a document now. Without an answer to that question, a verified player cannot. */
export function getUploadState(status?: EVerificationStatus, permission?: VerificationFileUploadPermission) {
  const canUpload = !!permission?.canUpload
  return {
    isLocked: status === 'WaitingForApproval' || (status === 'Verified' && !canUpload),
    isCoolingDown: !canUpload && permission?.canNotUploadReason === 'CooldownNotPassed',
  }
}
