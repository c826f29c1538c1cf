import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const authentication: Handlers = {
  GetAuthenticatedStartup: forPlayer(({ player }) => player.startup),
  KeepAlive: forPlayer(() => ({})),
  InitiateInteraction: forPlayer(() => undefined),
  Logout: forPlayer(({ world, player }) => {
    for (const [token, other] of world.sessions) if (other === player) world.sessions.delete(token)
  }),
  UpdatePushNotificationDevice: () => undefined,
}
