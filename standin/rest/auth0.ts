import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'

export const auth0: Handlers = {
  /** The player's next token no longer names the connection. */
  UnlinkSocialConnection: forPlayer(({ player, body }) => {
    const remaining = player.socialIdentities.filter(({ user_id }) => user_id !== body.identityUserId)
    if (remaining.length === player.socialIdentities.length) return refuseAs('CannotUnlinkConnection')
    player.socialIdentities = remaining
  }),
  AddPasswordToSocialConnection: forPlayer(({ player, body: { password, confirmPassword } }) => {
    if (password !== confirmPassword || password.length < 8) return refuseAs('WeakPassword')
    player.password = password
  }),
}
