import { useGetCurrentIdentityVerificationHook } from '@/store/api/verifications'
import { isUploadLocked } from '../upload/isUploadLocked'

/** Finds out whether a proof of the identity has arrived: the back end lists it, and looks at it. */
export function useIdentityLookUp() {
  const read = useGetCurrentIdentityVerificationHook()
  async function describe() {
    const { status, userVerificationIdentityDocuments: sent } = await read()
    return isUploadLocked(status) && `${status} ${sent?.documentItems?.length}`
  }
  return {
    before: describe,
    async find(_: unknown, before: string | false) {
      const now = await describe()
      return !!now && now !== before
    },
  }
}
