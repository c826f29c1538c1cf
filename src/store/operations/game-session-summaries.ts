import { read } from '@/store/operation'

/** What was bet and won on one game during a login session; absent amounts count as 0. */
export type GameSessionSummary = {
  gameName: string
  totalBetAmount?: number
  totalWinAmount?: number
}

export const gameSessionSummaries = {
  GetGameSessionSummariesForLoginSession: read(
    '/game-sessions/summaries/login-session/{sid}',
  ).list<GameSessionSummary>(),
}
