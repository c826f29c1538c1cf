import type { EVerificationStatus } from '@/base/enums'
import { isVerified } from '@/store/helpers/isVerified'

/** Nothing more is to be sent while a document is under review, or after it has been accepted. */
export const isUploadLocked = (status?: EVerificationStatus) => status === 'WaitingForApproval' || isVerified(status)
