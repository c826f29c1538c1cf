import type { ActiveLoginSessionLimits } from '@/store/operations/login-session-limits'

export const PERIODS = ['daily', 'weekly', 'monthly'] as const

/** The shares of a limit at which the player is warned, the graver one first. */
const warnings = [
  { limit: 'full', share: 1 },
  { limit: 'half', share: 0.5 },
] as const

type Limits = ActiveLoginSessionLimits | undefined

/** The warning that is due: some period has passed a threshold since the read before this one. */
export function getSessionLimitWarning(limits: Limits, previous: Limits, secondsSinceRead: number) {
  const isPassed = (share: number) =>
    PERIODS.some(period => {
      const threshold = (limits?.[period]?.currentLimit?.value ?? 0) * share
      const played = (limits?.[period]?.currentValue ?? 0) + secondsSinceRead
      const before = previous?.[period]?.currentValue
      return threshold > 0 && before !== undefined && before < threshold && played >= threshold
    })
  return warnings.find(({ share }) => isPassed(share))?.limit
}

/** How long after the read the next threshold is reached if the player goes on. */
export function getSecondsToNextThreshold(limits: Limits, secondsSinceRead: number) {
  const waits = PERIODS.flatMap(period => {
    const { currentLimit, currentValue = 0 } = limits?.[period] ?? {}
    return warnings.map(({ share }) => (currentLimit?.value ?? 0) * share - currentValue)
  })
  return Math.ceil(Math.min(...waits.filter(wait => wait > secondsSinceRead)))
}
