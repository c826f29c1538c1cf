import { useSyncExternalStore } from 'react'
import { playerNotes } from '@/core/session/playerNotes'
import { useGetCurrentIdentityVerification } from '@/store/api/verifications'
import type { EVerificationStatus } from '@/store/enums'
import { isVerified } from '@/store/helpers/isVerified'
import type { CurrentIdentityVerification } from '@/store/operations/verifications'
import { useIdentityDocument } from './useIdentityDocument'
import { countDocuments } from './useIdentityLookUp'

export type Side = 'idFront' | 'idBack'
export const getOtherSide = (side: Side): Side => (side === 'idFront' ? 'idBack' : 'idFront')

type MissingPhoto = {
  side: Side
  /** How many documents the back end has without it, if that is known. */
  documentCount?: number
}

const SUBJECT = 'missing-photo'
const LIFE_MS = 30 * 24 * 3_600_000

/**
 * Remembers which photo is missing beside the one that is there, or that none is any more. The back end doesn't know: the
 * first photo already puts the identity under review.
 */
export function noteMissingPhoto(missing?: MissingPhoto) {
  if (missing) playerNotes.write(SUBJECT, missing)
  else playerNotes.remove(SUBJECT)
}

const listen = (onChange: () => void) => playerNotes.listen(SUBJECT, onChange)
/** As a text, since the same note must be equal at each reading. */
const readNote = () => JSON.stringify(playerNotes.read<MissingPhoto>(SUBJECT, LIFE_MS) ?? {})

/** The photo that may still be sent while the other one is under review. */
export function useMissingPhoto(status?: EVerificationStatus) {
  const note = useSyncExternalStore(listen, readNote)
  const { side, documentCount = Infinity } = JSON.parse(note) as Partial<MissingPhoto>
  const { data } = useGetCurrentIdentityVerification({ query: { enabled: !!side } })
  return status === 'WaitingForApproval' && countDocuments(data) <= documentCount ? side : undefined
}

/** Whether nothing more is to be sent. An expired document needs a new one. */
export function useIsIdentitySent({ status, identity }: Partial<CurrentIdentityVerification> = {}) {
  const isPhotoMissing = !!useMissingPhoto(status)
  const { isExpired } = useIdentityDocument(identity)
  return status === 'WaitingForApproval' ? !isPhotoMissing : isVerified(status) && !isExpired
}
