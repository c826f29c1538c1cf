import type { EVerificationFileType, EVerificationStatus } from '@/base/enums'
import { useCanUploadVerificationFile } from '@/store/api/account'

/** Whether a proof was declined, and no other document is taken for it. */
export function useIsUsedUp(fileType: EVerificationFileType, status?: EVerificationStatus) {
  const isDeclined = status === 'Declined'
  const { data } = useCanUploadVerificationFile(isDeclined ? fileType : undefined)
  return isDeclined && data?.canNotUploadReason === 'MaxAmountOfDocumentsReached'
}
