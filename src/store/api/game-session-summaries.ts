import { createFamily } from '@/store/family'
import { gameSessionSummaries } from '@/store/operations/game-session-summaries'

export const {
  getGetGameSessionSummariesForLoginSessionUrl,
  useGetGameSessionSummariesForLoginSessionHook,
  getGetGameSessionSummariesForLoginSessionQueryKey,
  useGetGameSessionSummariesForLoginSessionQueryOptions,
  useGetGameSessionSummariesForLoginSession,
} = createFamily(gameSessionSummaries)
