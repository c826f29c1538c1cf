import { format } from '@/base/format/format'
import { formatDuration, toDuration } from '@/base/format/formatDuration'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'

/** From here on cents only take room. */
const WHOLE_EURO_FROM = 1_000_000

export const isComingSoon = ({ startTimestamp = 0 }: OperatorJackpotInstance, now: number) =>
  startTimestamp * 1000 > now

export const isDroppingSoon = ({ type, targetV2 }: OperatorJackpotInstance, now: number) =>
  type === 'timeDrop' && !!targetV2 && targetV2 * 1000 <= now

/** The last moment, in milliseconds, at which the texts of a jackpot change by themselves. */
export const getLastChange = ({ type, startTimestamp = 0, targetV2 = 0 }: OperatorJackpotInstance) =>
  Math.max(startTimestamp, type === 'timeDrop' ? targetV2 : 0) * 1000

/** The time left in digits; a day or more counts as hours. */
export const getCountdown = (endSeconds: number, now: number) => formatDuration(toDuration(endSeconds * 1000 - now))

/** The amount, or how long it is until the jackpot starts. */
export function getJackpotHeading(jackpot: OperatorJackpotInstance, now: number, language: string) {
  const { startTimestamp = 0, value } = jackpot
  if (isComingSoon(jackpot, now)) return getCountdown(startTimestamp, now)
  return format(value, language, value >= WHOLE_EURO_FROM ? { maximumFractionDigits: 0 } : undefined)
}
