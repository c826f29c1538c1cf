import { create } from 'zustand'
import { onLoginEnd } from '@/core/session/login'
import { useGetCurrentIdentityVerification } from '@/store/api/verifications'
import type { EVerificationStatus } from '@/store/enums'
import { isVerified } from '@/store/helpers/isVerified'
import { isUploadLocked } from '../upload/isUploadLocked'
import { countDocuments } from './useIdentityLookUp'

/** How many documents were there when a photo was refused or got lost. The back end doesn't know that it is missing. */
const useMissingPhoto = create<{ documentCount?: number }>()(() => ({}))
onLoginEnd(() => noteMissingPhoto())

/** Remembers that one photo is missing beside these documents, or that none is any more. */
export const noteMissingPhoto = (documentCount?: number) => useMissingPhoto.setState({ documentCount })

/** Whether nothing more is to be sent. The first photo already puts the identity under review, though the second may be missing. */
export function useIsIdentitySent(status?: EVerificationStatus) {
  const { documentCount } = useMissingPhoto()
  const isNoted = documentCount !== undefined
  const { data } = useGetCurrentIdentityVerification({ query: { enabled: isNoted } })
  const isMissing = isNoted && countDocuments(data) <= documentCount
  return isUploadLocked(status) && (isVerified(status) || !isMissing)
}
