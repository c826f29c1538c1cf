import { useSyncExternalStore } from 'react'
import { playerNotes } from '@/core/session/playerNotes'
import { useGetCurrentIdentityVerification } from '@/store/api/verifications'
import type { EVerificationStatus } from '@/store/enums'
import { isVerified } from '@/store/helpers/isVerified'
import { isUploadLocked } from '../upload/isUploadLocked'
import { countDocuments } from './useIdentityLookUp'

const SUBJECT = 'missing-photo'
const LIFE_MS = 30 * 24 * 3_600_000

/**
 * Remembers that one photo is missing beside these documents, or that none is any more. The back end doesn't know: the
 * first photo already puts the identity under review.
 */
export function noteMissingPhoto(documentCount?: number) {
  if (documentCount === undefined) playerNotes.remove(SUBJECT)
  else playerNotes.write(SUBJECT, documentCount)
}

const listen = (onChange: () => void) => playerNotes.listen(SUBJECT, onChange)
const readDocumentCount = () => playerNotes.read<number>(SUBJECT, LIFE_MS)

/** Whether nothing more is to be sent. */
export function useIsIdentitySent(status?: EVerificationStatus) {
  const documentCount = useSyncExternalStore(listen, readDocumentCount)
  const isNoted = documentCount !== undefined
  const { data } = useGetCurrentIdentityVerification({ query: { enabled: isNoted } })
  const isMissing = isNoted && countDocuments(data) <= documentCount
  return isUploadLocked(status) && (isVerified(status) || !isMissing)
}
