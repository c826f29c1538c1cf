import type {
  ActiveDgojGamingSession,
  DgojGamingSessionState,
  PreviousDgojGamingSession,
} from '@/store/records/gaming-sessions'
import type { Player } from './players'

const now = () => Math.floor(Date.now() / 1000)

export const createGamingSessionState = () => ({
  active: null as ActiveDgojGamingSession | null,
  previous: null as PreviousDgojGamingSession | null,
})

/** The longer a session runs, the more has been played: a spin every six seconds, a win with every fifth. */
export function getFigures({ initialState }: ActiveDgojGamingSession): DgojGamingSessionState {
  const spins = Math.floor((now() - initialState.startDateTime) / 6)
  return { amountBet: (spins * 20) / 100, amountWon: (Math.floor(spins / 5) * 80) / 100 }
}

export function endGamingSession({ gamingSession, balance }: Player) {
  const { active } = gamingSession
  if (!active) return
  gamingSession.active = null
  gamingSession.previous = {
    currentState: getFigures(active),
    endBalance: balance.grandTotal,
    endDate: now(),
    restrictions: active.restrictions,
  }
}
