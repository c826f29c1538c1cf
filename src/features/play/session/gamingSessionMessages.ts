/** Percent of a session's loss or time limit from which the player is warned. */
export const WARNING_THRESHOLD = 80

export type Message = 'lastMinute' | 'loss' | 'lossLimit' | 'time' | 'summary'
type Session = {
  startTime: number
  endTime: number
  notificationPeriod: number
  lossPercentage: number
  timePercentage: number
  /** Whether the amounts of bets and wins have just been read. After a call they are old for a moment. */
  isFresh: boolean
}
/** What a session has had so far. */
export type Told = { startTime: number; warnings: readonly Message[]; summaries: number }

/**
 * Summaries count from the start of the session, so that leaving a game puts none of them off. By a clock that runs a little
 * behind, that start is still to come.
 */
const countSummaries = ({ startTime, notificationPeriod }: Session, now: number) =>
  notificationPeriod > 0 ? Math.max(Math.floor((now / 1000 - startTime) / notificationPeriod), 0) : 0

/**
 * The messages that are due now, and all that have been shown in this session. Each warning is shown once per session, and
 * nothing after its end.
 */
export function getDueMessages(
  session: Session,
  before: Told | undefined,
  now: number,
): { due: Message[]; told: Told } {
  const { startTime, endTime, lossPercentage, timePercentage, isFresh } = session
  const summaries = countSummaries(session, now)
  // The phone may have slept through the end.
  const secondsLeft = Math.trunc(endTime - now / 1000)
  const told: Told = before?.startTime === startTime ? before : { startTime, warnings: [], summaries }
  if (secondsLeft <= 0) return { due: [], told }
  const reasons: [Message, boolean][] = [
    ['lastMinute', secondsLeft < 60],
    ['loss', lossPercentage > WARNING_THRESHOLD],
    ['lossLimit', lossPercentage >= 100],
    ['time', timePercentage > WARNING_THRESHOLD],
  ]
  const warnings = reasons.flatMap(([warning, holds]) => (holds && !told.warnings.includes(warning) ? [warning] : []))
  const hasSummary = isFresh && summaries > told.summaries
  return {
    due: hasSummary ? [...warnings, 'summary'] : warnings,
    told: {
      startTime,
      warnings: [...told.warnings, ...warnings],
      summaries: hasSummary ? summaries : told.summaries,
    },
  }
}
