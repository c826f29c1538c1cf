import { getLimit } from '../limits'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const netDepositLimits: Handlers = {
  GetActiveNetDepositLimits: forPlayer(({ player }) => ({ monthly: getLimit(player, 'NetDepositLimit', 'Monthly') })),
}
