import { getNow } from '@/core/base/time/clock'
import type { ActiveDgojGamingSession } from '@/store/operations/gaming-sessions'
import { getSessionId, isTerminationDue, type Termination } from './gamingSession'

/** An answer that takes longer has got lost, as when the phone slept. */
const PATIENCE_MS = 20_000
const RETRY_MS = 5000

/** Shared by all that follow the session, so that only one of them ends it. */
let last: Termination | undefined

type BackEnd = {
  /** Reads which session runs by now. */
  readActive: () => Promise<ActiveDgojGamingSession | null | undefined>
  terminate: () => Promise<unknown>
  /** Called for the first failure of each session; later tries are silent. */
  onFailure: (error: unknown) => void
}

/** Ends a session whose time is over, unless somebody has just tried. To be called every second. */
export async function endExpiredSession(
  active: ActiveDgojGamingSession,
  { readActive, terminate, onFailure }: BackEnd,
) {
  if (!isTerminationDue(active, last, getNow())) return
  const session = getSessionId(active)
  const isFirst = last?.session !== session
  last = { session, freeAtMs: getNow() + PATIENCE_MS }
  try {
    // The back end ends whichever session runs, and this one may have given way to the next on another device.
    const current = await readActive()
    if (current && getSessionId(current) === session) await terminate().finally(() => readActive().catch(() => {}))
  } catch (error) {
    if (isFirst) onFailure(error)
  }
  if (last.session === session) last = { session, freeAtMs: getNow() + RETRY_MS }
}
