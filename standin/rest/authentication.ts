import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const authentication: Handlers = {
  GetAuthenticatedStartup: forPlayer(({ player: { startup, limitsState } }) => {
    const { playingBreak } = limitsState
    const playingBreakEndDate = playingBreak && new Date(playingBreak.endDate * 1000).toISOString()
    return { playingBreakEndDate, ...startup }
  }),
  KeepAlive: forPlayer(() => ({})),
  InitiateInteraction: forPlayer(() => undefined),
  Logout: forPlayer(({ world, player }) => {
    for (const [token, other] of world.sessions) if (other === player) world.sessions.delete(token)
  }),
  UpdatePushNotificationDevice: () => undefined,
}
