import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const settings: Handlers = {
  GetPreferences: forPlayer(({ player }) => player.preferences),
  UpdatePreferences: forPlayer(({ player, body }) => {
    const { notificationPreferences, promotionPreferences } = player.preferences
    for (const preference of [...notificationPreferences, ...promotionPreferences])
      preference.accepted = body.settings.find(({ id }) => id === preference.id)?.accepted ?? preference.accepted
  }),
}
