const PERIOD_MS = 30 * 60_000

/** The next half hour of a login session, and how many of them the player will then have played. */
export function getNextReminder(startsAtMs: number, now: number) {
  // A device whose clock runs behind the back end's sees a start that is still to come: the half hours then count from it.
  const halfHours = Math.max(Math.floor((now - startsAtMs) / PERIOD_MS), 0) + 1
  return { halfHours, dueAtMs: startsAtMs + halfHours * PERIOD_MS }
}
