/** What a game's card shows; a game without a jackpot has no row. */
export type GameJackpotAmount = {
  gameId: number
  /** In euro. */
  amount: number
}
