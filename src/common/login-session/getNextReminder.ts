/** When a login session has next lasted a multiple of some minutes, and how many minutes it will then have lasted. */
export function getNextReminder(startsAtMs: number, everyMinutes: number, now: number) {
  const periodMs = everyMinutes * 60_000
  // A device whose clock runs behind the back end's sees a start that is still to come: the periods then count from it.
  const periods = Math.max(Math.floor((now - startsAtMs) / periodMs), 0) + 1
  return { minutes: periods * everyMinutes, dueAtMs: startsAtMs + periods * periodMs }
}
