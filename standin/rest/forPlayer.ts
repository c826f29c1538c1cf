import type { Player } from '../players'
import { Refusal } from './call'

/** A handler for players who are logged in; everybody else is turned away. */
export const forPlayer =
  <Call extends { player?: Player }, Answer>(answer: (call: Call & { player: Player }) => Answer) =>
  (call: Call) =>
    call.player ? answer(call as Call & { player: Player }) : new Refusal(401, { code: 401, message: 'Unauthorized' })
