import { useRef } from 'react'
import { wait } from '@/base/time/wait'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useWrite, type Write } from '@/core/writing/useWrite'
import type { Proofs } from '../upload/proofs'
import { noteMissingPhoto } from './missingPhoto'
import { useIdentityLookUp } from './useIdentityLookUp'

/** The back end needs a moment until its reads know of a check. */
const TAKE_OVER_MS = 300

type CheckOutcome<Input> = Omit<Write<Input, void>, 'changes' | 'lookUp' | 'refresh' | 'onSuccess' | 'onFailure'> & {
  /** The last step, once the verifications are up to date; not after a refusal. */
  onRefreshed: () => unknown
}

/** Hands the outcome of a provider's check to the back end, and reads the verifications anew. */
export function useCheckOutcome<Input>({ onRefreshed, ...options }: CheckOutcome<Input>) {
  const refreshing = useRef<Promise<unknown>>(undefined)
  async function finish() {
    await refreshing.current
    onRefreshed()
  }
  return useWrite<void, Input, Proofs>({
    ...options,
    changes: ['identity'],
    lookUp: useIdentityLookUp(),
    refresh(client) {
      refreshing.current = wait(TAKE_OVER_MS).then(() => refreshVerifications(client))
      return refreshing.current
    },
    onSuccess() {
      // The check stands for all photos.
      noteMissingPhoto()
      return finish()
    },
    onFailure: kind => (kind === 'unknown' ? finish() : undefined),
  })
}
