import type { ActiveDepositLimits, UserLimitV2 } from '@/store/operations/deposit-limits'

type Outcome = {
  /** Empty: the payment has none. Missing: the app knows of no payment. */
  depositId?: string
  /** The app doesn't know the payment of this id. */
  isForeign?: boolean
  /** The word of an address, which anybody can write; it only counts where the back end can't be asked. */
  depositSuccess?: boolean
  /** What the back end says of the deposit. */
  status?: string
  /** It doesn't say anything. */
  isUnreadable?: boolean
}

type DepositState = 'success' | 'error' | 'pending' | 'unknown'

export const hasEnded = (state: DepositState) => state === 'success' || state === 'error'

export function getDepositState(outcome: Outcome): DepositState {
  const { depositId, isForeign, depositSuccess, status, isUnreadable } = outcome
  if (depositId === undefined || (isForeign && !status)) return 'unknown'
  if (!depositId || (isUnreadable && depositSuccess !== undefined)) return depositSuccess ? 'success' : 'error'
  if (status === 'Done') return 'success'
  return status === 'Failed' || status === 'Cancelled' || status === 'Refused' ? 'error' : 'pending'
}

/** Whether a limit's use has come to this share of it since the reading before. */
function isCrossed(share: number, now?: UserLimitV2, before?: UserLimitV2) {
  const threshold = (now?.currentLimit?.value ?? 0) * share
  const [used, usedBefore] = [now?.currentValue ?? 0, before?.currentValue ?? 0]
  return threshold > 0 && used >= threshold && usedBefore <= threshold && used > usedBefore
}

/** The warning that a reading of the limits calls for, compared with the one before. */
export function getDepositLimitWarning(now: ActiveDepositLimits, before?: ActiveDepositLimits) {
  const reaches = (share: number) =>
    (['daily', 'weekly', 'monthly'] as const).some(period => isCrossed(share, now[period], before?.[period]))
  if (reaches(1)) return 'full'
  return reaches(0.5) ? 'half' : undefined
}
