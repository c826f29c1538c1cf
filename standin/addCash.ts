import type { Player } from './players'

/** Moves money into the player's cash balance, or out of it with a negative amount. */
export function addCash({ balance }: Player, amount: number) {
  const totalCash = Math.round((balance.totalCash + amount) * 100) / 100
  Object.assign(balance, { totalCash, withdrawableCash: totalCash, grandTotal: totalCash + balance.totalPromo })
}
