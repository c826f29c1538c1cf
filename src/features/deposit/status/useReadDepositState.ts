import { useGetDepositStatusV2Hook } from '@/store/api/deposits'
import { isOutage } from '@/store/outage'
import { getDepositState } from './depositStatus'

/** Asks how a deposit stands. It fails only if nobody answers. */
export function useReadDepositState() {
  const readStatus = useGetDepositStatusV2Hook()

  return async function readDepositState(depositId: string) {
    const answer = await readStatus(depositId).catch(error => {
      if (isOutage(error)) throw error
    })
    return getDepositState({ depositId, status: answer?.status })
  }
}
