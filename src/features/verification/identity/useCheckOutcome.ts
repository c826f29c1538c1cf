import { useRef } from 'react'
import { wait } from '@/core/base/wait'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'

/** The back end needs a moment until its reads know of a check. */
const TAKE_OVER_MS = 300

type CheckOutcome<Input> = Omit<Parameters<typeof useWrite<boolean, Input>>[0], 'refresh' | 'onSuccess'> & {
  /** The last step, once the verifications are up to date. */
  onRefreshed: (isTaken: boolean) => unknown
}

/** Hands the outcome of a provider's check to the back end, and reads the verifications anew. */
export function useCheckOutcome<Input>({ onRefreshed, ...options }: CheckOutcome<Input>) {
  const refreshing = useRef<Promise<void>>(undefined)
  return useWrite<boolean, Input>({
    ...options,
    refresh: client => {
      refreshing.current = wait(TAKE_OVER_MS).then(() => refreshVerifications(client))
    },
    async onSuccess(isTaken) {
      await refreshing.current
      onRefreshed(isTaken)
    },
  })
}
