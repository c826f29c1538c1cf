/** Percent of a session's loss or time limit from which the player is warned. */
export const WARNING_THRESHOLD = 80

export type Message = 'lastMinute' | 'loss' | 'time' | 'summary'
type Session = {
  startTime: number
  endTime: number
  notificationPeriod: number
  lossPercentage: number
  timePercentage: number
}
/** What a session has had so far. */
export type Told = { startTime: number; warnings: readonly Message[]; summaries: number }

/** Summaries count from the start of the session, so that leaving a game puts none of them off. */
const countSummaries = ({ startTime, notificationPeriod }: Session, now: number) =>
  notificationPeriod > 0 ? Math.floor((now / 1000 - startTime) / notificationPeriod) : 0

/**
 * The messages that are due now, and all that have been shown in this session. Each warning is shown once per session.
 * Only the one about losses can return, after the losses have fallen below the threshold.
 */
export function getDueMessages(session: Session, before: Told | undefined, now: number) {
  const { startTime, endTime, lossPercentage, timePercentage } = session
  const summaries = countSummaries(session, now)
  // The phone may have slept through the end.
  const secondsLeft = Math.trunc(endTime - now / 1000)
  const told = before?.startTime === startTime ? before : { warnings: [], summaries }
  const standing = told.warnings.filter(warning => warning !== 'loss' || lossPercentage >= WARNING_THRESHOLD)
  const reasons: [Message, boolean][] = [
    ['lastMinute', secondsLeft > 0 && secondsLeft < 60],
    ['loss', lossPercentage > WARNING_THRESHOLD],
    ['time', secondsLeft > 0 && timePercentage > WARNING_THRESHOLD],
  ]
  const warnings = reasons.flatMap(([warning, holds]) => (holds && !standing.includes(warning) ? [warning] : []))
  const due: Message[] = summaries > told.summaries ? [...warnings, 'summary'] : warnings
  return { due, told: { startTime, warnings: [...standing, ...warnings], summaries } satisfies Told }
}
