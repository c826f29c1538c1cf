import type { ActiveLoginSessionLimits } from '@/store/operations/login-session-limits'

export const PERIODS = ['daily', 'weekly', 'monthly'] as const

/** The shares of a limit at which the player is warned, the graver one first. */
const warnings = [
  { limit: 'full', share: 1 },
  { limit: 'half', share: 0.5 },
] as const

type Limits = ActiveLoginSessionLimits | undefined

/** Time of play in each running period. */
export type PlayedSeconds = Record<(typeof PERIODS)[number], number>

/** The back end may count a little less than the app did since its last answer; less than this, and a new period has begun. */
const LEAST_SHARE = 0.9

export function getPlayedSeconds(limits: Limits, secondsSinceRead = 0) {
  const entries = PERIODS.map(period => [period, (limits?.[period]?.currentValue ?? 0) + secondsSinceRead])
  return Object.fromEntries(entries) as PlayedSeconds
}

/** The time of play up to which the player has been warned: 0 in a new period, all time so far on a new device. */
export function followWarnings(limits: Limits, warnedUpTo: PlayedSeconds | undefined) {
  const played = getPlayedSeconds(limits)
  if (!warnedUpTo) return played
  const isNew = (period: keyof PlayedSeconds) => played[period] < warnedUpTo[period] * LEAST_SHARE
  return Object.fromEntries(PERIODS.map(period => [period, isNew(period) ? 0 : warnedUpTo[period]])) as PlayedSeconds
}

/** The warning that is due: some period has passed a threshold of which the player has not been told. */
export function getSessionLimitWarning(
  limits: Limits,
  warnedUpTo: PlayedSeconds | undefined,
  secondsSinceRead: number,
) {
  const played = getPlayedSeconds(limits, secondsSinceRead)
  const isPassed = (share: number) =>
    PERIODS.some(period => {
      const threshold = (limits?.[period]?.currentLimit?.value ?? 0) * share
      return threshold > 0 && !!warnedUpTo && warnedUpTo[period] < threshold && played[period] >= threshold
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
