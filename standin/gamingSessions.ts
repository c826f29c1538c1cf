import type { ActiveDgojGamingSession, PreviousDgojGamingSession } from '@/store/operations/gaming-sessions'
import type { Player } from './players'
import { endPlay, getFiguresAfter } from './plays'

const now = () => Math.floor(Date.now() / 1000)

export const createGamingSessionState = () => ({
  active: null as ActiveDgojGamingSession | null,
  previous: undefined as PreviousDgojGamingSession | undefined,
})

export const getFigures = ({ initialState }: ActiveDgojGamingSession) =>
  getFiguresAfter(now() - (initialState?.startDateTime ?? now()))

export function endGamingSession(player: Player) {
  const { gamingSession } = player
  const { active } = gamingSession
  if (!active) return
  endPlay(player)
  const currentState = getFigures(active)
  gamingSession.active = null
  gamingSession.previous = {
    currentState,
    endBalance: currentState.amountWon - currentState.amountBet,
    endDate: now(),
    restrictions: active.restrictions,
  }
}
