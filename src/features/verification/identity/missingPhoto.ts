import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import type { EVerificationStatus } from '@/base/enums'
import { playerNotes } from '@/core/session/playerNotes'
import { useGetCurrentIdentityVerification } from '@/store/api/verifications'
import { isVerified } from '@/store/helpers/isVerified'
import type { CurrentIdentityVerification } from '@/store/operations/verifications'
import { useIdentityDocument } from './useIdentityDocument'
import { countDocuments } from './useIdentityLookUp'

export type Side = 'idFront' | 'idBack'
export const getOtherSide = (side: Side): Side => (side === 'idFront' ? 'idBack' : 'idFront')

type MissingPhoto = {
  /** The one that is missing once the other is there. */
  side?: Side
  /** How many documents the back end has without it, if that is known. */
  documentCount?: number
  /** The status that an older document has given. While it stays, no photo of the new one is there. */
  oldStatus?: EVerificationStatus
}

const SUBJECT = 'missing-photo'
const LIFE_MS = 30 * 24 * 3_600_000

/**
 * Remembers what is missing of a document, or that nothing is any more. The back end doesn't know: the first photo already
 * puts the identity under review, and the date of a new document alone renews it.
 */
export function noteMissingPhoto(missing?: MissingPhoto) {
  if (missing) playerNotes.write(SUBJECT, missing)
  else playerNotes.remove(SUBJECT)
}

const listen = (onChange: () => void) => playerNotes.listen(SUBJECT, onChange)
/** As a text, since the same note must be equal at each reading. */
const readNote = () => JSON.stringify(playerNotes.read<MissingPhoto>(SUBJECT, LIFE_MS) ?? {})

/** What may still be sent: one photo while the other is under review, or both of a new document whose date is saved. */
export function useMissingPhoto(status?: EVerificationStatus): Side | 'both' | undefined {
  const note = useSyncExternalStore(listen, readNote)
  const { oldStatus, ...missing } = JSON.parse(note) as MissingPhoto
  const { side, documentCount = Infinity } = missing
  const { data } = useGetCurrentIdentityVerification({ query: { enabled: !!side || !!oldStatus } })

  // Once the new document has been accepted, the status may be the old one again.
  const hasChanged = !!oldStatus && !!status && status !== oldStatus
  const forgetOldStatus = useEffectEvent(() => noteMissingPhoto(side && missing))
  useEffect(() => {
    if (hasChanged) forgetOldStatus()
  }, [hasChanged])

  if (status === 'WaitingForApproval') return countDocuments(data) <= documentCount ? side : undefined
  return status && status === oldStatus && countDocuments(data) < documentCount ? 'both' : undefined
}

/** Whether nothing more is to be sent. An expired document needs a new one. */
export function useIsIdentitySent({ status, identity }: Partial<CurrentIdentityVerification> = {}) {
  const isPhotoMissing = !!useMissingPhoto(status)
  const { isExpired } = useIdentityDocument(identity)
  return (status === 'WaitingForApproval' || (isVerified(status) && !isExpired)) && !isPhotoMissing
}
