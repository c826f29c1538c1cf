import type {
  ActiveDgojGamingSession,
  DgojGamingSessionState,
  PreviousDgojGamingSession,
} from '@/store/records/gaming-sessions'
import type { Player } from './players'
import { endPlay, getFiguresAfter } from './plays'

const now = () => Math.floor(Date.now() / 1000)

export const createGamingSessionState = () => ({
  active: null as ActiveDgojGamingSession | null,
  previous: null as PreviousDgojGamingSession | null,
})

export const getFigures = ({ initialState }: ActiveDgojGamingSession): DgojGamingSessionState =>
  getFiguresAfter(now() - initialState.startDateTime)

export function endGamingSession(player: Player) {
  const { gamingSession, balance } = player
  const { active } = gamingSession
  if (!active) return
  endPlay(player)
  gamingSession.active = null
  gamingSession.previous = {
    currentState: getFigures(active),
    endBalance: balance.grandTotal,
    endDate: now(),
    restrictions: active.restrictions,
  }
}
