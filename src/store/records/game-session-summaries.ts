/** What was bet and won on one game during a login session; absent amounts count as 0. */
export type GameSessionSummary = {
  gameName: string
  totalBetAmount?: number
  totalWinAmount?: number
}
