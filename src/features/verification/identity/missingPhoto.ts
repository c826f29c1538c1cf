import { useEffect } from 'react'
import { create } from 'zustand'
import { onLoginEnd } from '@/core/session/login'
import { playerNotes } from '@/core/session/playerNotes'
import { useGetCurrentIdentityVerification } from '@/store/api/verifications'
import type { EVerificationStatus } from '@/store/enums'
import { isVerified } from '@/store/helpers/isVerified'
import { isUploadLocked } from '../upload/isUploadLocked'
import { countDocuments } from './useIdentityLookUp'

/** How many documents were there when a photo was refused or got lost. The back end doesn't know that it is missing. */
const useMissingPhoto = create<{ documentCount?: number }>()(() => ({}))
onLoginEnd(() => useMissingPhoto.setState({ documentCount: undefined }))

const SUBJECT = 'missing-photo'
const LIFE_MS = 30 * 24 * 3_600_000

/** Remembers that one photo is missing beside these documents, or that none is any more. */
export function noteMissingPhoto(documentCount?: number) {
  if (documentCount === undefined) playerNotes.remove(SUBJECT)
  else playerNotes.write(SUBJECT, documentCount)
  useMissingPhoto.setState({ documentCount })
}

/** Whether nothing more is to be sent. The first photo already puts the identity under review, though the second may be missing. */
export function useIsIdentitySent(status?: EVerificationStatus) {
  const { documentCount } = useMissingPhoto()
  // It may have been noted before a restart or another login.
  useEffect(() => useMissingPhoto.setState({ documentCount: playerNotes.read<number>(SUBJECT, LIFE_MS) }), [])
  const isNoted = documentCount !== undefined
  const { data } = useGetCurrentIdentityVerification({ query: { enabled: isNoted } })
  const isMissing = isNoted && countDocuments(data) <= documentCount
  return isUploadLocked(status) && (isVerified(status) || !isMissing)
}
