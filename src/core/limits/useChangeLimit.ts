import { refreshLimits } from '@/core/reading/refreshes'
import type { WriteName } from '@/core/writing/runningWrites'
import { useWrite } from '@/core/writing/useWrite'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/records/deposit-limits'
import { describeLimitAnswer, type LimitAnswerTexts } from './describeLimitAnswer'

type Change = UserLimitV2UpdateRequestBody

type ChangeLimit = Pick<LimitAnswerTexts, 'refusal'> & {
  changes: WriteName
  send: (variables: { data: Change }) => Promise<UserLimitV2UpdateResult>
  toastId: string
  getTexts: (change: Change, answer: UserLimitV2UpdateResult) => Omit<LimitAnswerTexts, 'refusal'>
}

/** Asks the back end for another limit, or for none, and tells in a toast what came of it. */
export function useChangeLimit({ changes, send, toastId, refusal, getTexts }: ChangeLimit) {
  return useWrite<UserLimitV2UpdateResult, { change: Change; /** Begins the form anew. */ onAnswer?: () => void }>({
    changes,
    run: ({ change }) => send({ data: change }),
    toastId,
    refusal,
    refresh: client =>
      Promise.all([
        refreshLimits(client),
        // A limit that is reached keeps the player from playing, until it is changed.
        client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() }),
      ]),
    success: (answer, { change }) => describeLimitAnswer(answer, { refusal, ...getTexts(change, answer) }),
    onSuccess: (_, { onAnswer }) => onAnswer?.(),
  })
}
