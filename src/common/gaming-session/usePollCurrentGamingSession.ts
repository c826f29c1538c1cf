import { getSessionFigures } from './gamingSession'
import { useFollowGamingSession } from './useFollowGamingSession'

/** How the running gaming session stands, second by second; its figures are 0 without one. */
export function usePollCurrentGamingSession() {
  const { active, state, readAtMs, now } = useFollowGamingSession()
  return { ...getSessionFigures(active, state, now), now, readAtMs }
}
