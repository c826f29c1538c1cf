import { getNow } from '@/base/time/clock'
import { wait } from '@/base/time/wait'
import type { DgojGamingSessionOverview } from '@/store/operations/gaming-sessions'

/** The back end's copies know a new session no later than this. */
const LAG_MS = 5000
const PAUSE_MS = 500

let begunAt = -Infinity
export const noteNewSession = () => void (begunAt = getNow())

/** Whether an answer tells of no session because it is older than the one that has just begun. */
function isOutdated({ dgojGamingSessionOverview: { active, previous } = {} }: DgojGamingSessionOverview) {
  const isNewSessionOver = (previous?.endDate ?? 0) * 1000 >= begunAt
  return !active && !isNewSessionOver && getNow() < begunAt + LAG_MS
}

/** Asks until the answer knows the session that has just begun: without it the game would close again. */
export async function readSession(ask: () => Promise<DgojGamingSessionOverview>) {
  let answer = await ask()
  while (isOutdated(answer)) {
    await wait(PAUSE_MS)
    answer = await ask()
  }
  return answer
}
