import { useGetCurrentIdentityVerificationHook } from '@/store/api/verifications'
import type { CurrentIdentityVerification } from '@/store/operations/verifications'
import { hasArrived, type Proofs } from '../upload/proofs'

export const countDocuments = (verification?: CurrentIdentityVerification) =>
  verification?.userVerificationIdentityDocuments?.documentItems?.length ?? 0

/** Finds out whether a proof of the identity has arrived: the back end lists it, and looks at it. */
export function useIdentityLookUp() {
  const read = useGetCurrentIdentityVerificationHook()
  async function describe(): Promise<Proofs> {
    const verification = await read()
    return { isUnderReview: verification.status === 'WaitingForApproval', documentCount: countDocuments(verification) }
  }
  return {
    before: describe,
    find: async (_: unknown, before: Proofs) => hasArrived(before, await describe()),
  }
}
