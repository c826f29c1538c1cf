import { useEffect, useState } from 'react'
import { useGetDepositStatusV2 } from '@/store/api/deposits'
import { getDepositState, hasEnded } from './depositStatus'

const POLL_MS = 1000
/** After this long, or this many failed readings, the player may leave without an answer. */
const PATIENCE_MS = 60_000
const MAX_FAILURES = 3

/** Follows a deposit until it has ended. */
export function useDepositStatus(outcome: { depositId?: string; isForeign: boolean; depositSuccess?: boolean }) {
  const { depositId } = outcome
  const getState = (status?: string, failures = 0) =>
    getDepositState({ ...outcome, status, isUnreadable: !status && failures >= MAX_FAILURES })
  const { data: deposit, errorUpdateCount } = useGetDepositStatusV2(depositId, {
    query: {
      enabled: !!depositId,
      refetchInterval: ({ state }) => !hasEnded(getState(state.data?.status, state.errorUpdateCount)) && POLL_MS,
      gcTime: 0,
    },
  })
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])

  const state = getState(deposit?.status, errorUpdateCount)
  return { state, deposit, canLeave: state !== 'pending' || isLate || errorUpdateCount >= MAX_FAILURES }
}
