import { getNow } from '@/core/base/time/clock'
import type { ActiveDgojGamingSession } from '@/store/operations/gaming-sessions'
import { getSessionId, isSessionOver, isTerminationDue, type Termination } from './gamingSession'

/** An answer that takes longer has got lost, as when the phone slept. */
const PATIENCE_MS = 20_000
const RETRY_MS = 5000

let last: Termination | undefined
/** The session whose failed end the player has heard of. */
let toldSession: string | undefined

type BackEnd = {
  /** Reads which session runs by now. */
  readActive: () => Promise<ActiveDgojGamingSession | null | undefined>
  terminate: () => Promise<unknown>
  /** Called once for each session that could not be ended. */
  onFailure: (error: unknown) => void
}

/** Ends a session whose time is over, unless somebody has just tried. To be called every second. */
export async function endExpiredSession(
  active: ActiveDgojGamingSession,
  { readActive, terminate, onFailure }: BackEnd,
) {
  if (!isTerminationDue(active, last, getNow())) return
  const session = getSessionId(active)
  last = { session, freeAtMs: getNow() + PATIENCE_MS }
  /** No while nobody knows, as without a connection: the next try finds out. */
  async function isRunning() {
    const current = await readActive().catch(() => undefined)
    return !!current && getSessionId(current) === session
  }
  // The back end ends whichever session runs, and this one may have given way to the next on another device.
  // Its answer also sets the clock right, by which the session may still have time.
  if ((await isRunning()) && isSessionOver(active, getNow())) {
    const failure = await terminate().then(
      () => undefined,
      error => ({ error }),
    )
    // The session may have ended although the answer got lost.
    if ((await isRunning()) && failure && toldSession !== session) {
      toldSession = session
      onFailure(failure.error)
    }
  }
  if (last.session === session) last = { session, freeAtMs: getNow() + RETRY_MS }
}
