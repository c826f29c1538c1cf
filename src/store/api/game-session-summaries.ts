// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { gameSessionSummaries } from '@/store/operations/game-session-summaries'

export const {
  getGetGameSessionSummariesForLoginSessionUrl,
  useGetGameSessionSummariesForLoginSessionHook,
  getGetGameSessionSummariesForLoginSessionQueryKey,
  useGetGameSessionSummariesForLoginSessionQueryOptions,
  useGetGameSessionSummariesForLoginSession,
} = createFamily(gameSessionSummaries)
