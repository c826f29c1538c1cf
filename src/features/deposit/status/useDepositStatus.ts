import { useEffect, useState } from 'react'
import { useGetDepositStatusV2 } from '@/store/api/deposits'
import { getDepositState } from './depositStatus'

const POLL_MS = 1000
/** After this long, or this many failed readings, the player may leave without an answer. */
const PATIENCE_MS = 60_000
const MAX_FAILURES = 3

/** Follows a deposit until it has ended. */
export function useDepositStatus(outcome: { depositId?: string; depositSuccess?: boolean }) {
  const { depositId } = outcome
  const isEnded = (status?: string) => getDepositState({ ...outcome, status }) !== 'pending'
  const { data: deposit, errorUpdateCount } = useGetDepositStatusV2(depositId, {
    query: {
      enabled: !isEnded(),
      refetchInterval: ({ state }) => !isEnded(state.data?.status) && POLL_MS,
      retry: false,
      gcTime: 0,
    },
  })
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])

  const state = getDepositState({ ...outcome, status: deposit?.status })
  return { state, deposit, canLeave: state !== 'pending' || isLate || errorUpdateCount >= MAX_FAILURES }
}
