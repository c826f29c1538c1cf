import { useQueryClient } from '@tanstack/react-query'
import { wait } from '@/core/base/time/wait'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useWrite, type Write } from '@/core/writing/useWrite'

/** The back end needs a moment until its reads know of a check. */
const TAKE_OVER_MS = 300

type CheckOutcome<Input> = Omit<Write<Input, void>, 'changes' | 'refresh' | 'onSuccess'> & {
  /** The last step, once the verifications are up to date. */
  onRefreshed: () => unknown
}

/** Hands the outcome of a provider's check to the back end, and reads the verifications anew. */
export function useCheckOutcome<Input>({ onRefreshed, ...options }: CheckOutcome<Input>) {
  const client = useQueryClient()
  return useWrite<void, Input>({
    ...options,
    changes: ['identity'],
    async onSuccess() {
      await wait(TAKE_OVER_MS)
      await refreshVerifications(client)
      onRefreshed()
    },
  })
}
