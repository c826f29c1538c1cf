import { type Cause, recordMovement } from './history'
import type { Player } from './players'

/** Moves money into the player's cash balance, or out of it with a negative amount. */
export function addCash(
  player: Player,
  amount: number,
  cause: Cause = { type: amount < 0 ? 'ManualCashDebit' : 'ManualCreditCash' },
) {
  const { balance, limits } = player
  const totalCash = Math.round((balance.totalCash + amount) * 100) / 100
  Object.assign(balance, { totalCash, withdrawableCash: totalCash, grandTotal: totalCash + balance.totalPromo })
  if (limits.currentBalanceLimit) limits.currentBalanceLimit.currentValue = balance.grandTotal
  recordMovement(player, amount, cause)
}
