import { read } from '@/store/operation'
import type { GameSessionSummary } from '@/store/records/game-session-summaries'

export const gameSessionSummaries = {
  GetGameSessionSummariesForLoginSession: read('/game-sessions/summaries/login-session/{sid}').answer<
    GameSessionSummary[]
  >(),
}
