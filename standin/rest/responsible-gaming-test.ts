import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'

const COOLDOWN_SECONDS = 3 * 86_400

export const responsibleGamingTest: Handlers = {
  /** The raise that waited for the answers goes on to its waiting period. */
  CreateDgojResponsibleGamingTestResponse: forPlayer(({ player, body }) => {
    const change = player.limitsState.changes.find(({ id }) => id === body.linkedDepositLimitUpdateRequestId)
    if (change?.state !== 'AwaitingResponsibleGamingTestResponse') return refuseAs('AwaitingCooldownPeriod')
    change.state = 'AwaitingCooldownPeriodUpdateRequest'
    change.startsAt = Math.floor(Date.now() / 1000) + COOLDOWN_SECONDS
  }),
}
