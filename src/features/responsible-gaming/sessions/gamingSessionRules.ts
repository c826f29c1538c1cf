import { floorToCents } from '@/base/format/number'
import { toCents } from '@/common/gaming-session/gamingSession'
import type { PreviousDgojGamingSession } from '@/store/operations/gaming-sessions'

const HOUR_MS = 3_600_000

/** The rule that a loss limit breaks, if any. Until the balance is known nothing bounds it from above. */
export function checkLossLimit(lossLimit: number | undefined, balance: number | undefined) {
  if (lossLimit === undefined) return 'required'
  if (Number.isNaN(lossLimit)) return 'valid'
  if (lossLimit < 0) return 'minAmount'
  return balance !== undefined && lossLimit > floorToCents(balance) ? 'maxAmount' : undefined
}

/** Shares of the balance to choose as a loss limit; none may be more than the balance, or the session could not start. */
export const getLossLimitChoices = (balance: number) =>
  [25, 50, 75, 100].map(percentage => ({
    percentage,
    amount: Math.min(toCents((balance * percentage) / 100), floorToCents(balance)),
  }))

type Previous = PreviousDgojGamingSession | null | undefined

/** Whether the last session ended less than an hour ago. */
export const isRecentSession = (previous: Previous, now: number) =>
  !!previous && now - previous.endDate * 1000 < HOUR_MS

/** Until when the player has blocked new sessions, in seconds; nothing once that has passed. */
export function getBlockEnd(previous: Previous, now: number) {
  const pause = Number(previous?.restrictions?.nextSessionRestriction ?? 0)
  const endsAt = previous && pause > 0 ? previous.endDate + pause : 0
  return now < endsAt * 1000 ? endsAt : undefined
}
