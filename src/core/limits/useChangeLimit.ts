import { refreshLimits } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/records/deposit-limits'
import { describeLimitAnswer, type LimitAnswerTexts } from './describeLimitAnswer'

type Change = UserLimitV2UpdateRequestBody

type ChangeLimit = Pick<LimitAnswerTexts, 'refusal'> & {
  send: (variables: { data: Change }) => Promise<UserLimitV2UpdateResult>
  toastId: string
  getTexts: (change: Change, answer: UserLimitV2UpdateResult) => Omit<LimitAnswerTexts, 'refusal'>
}

/** Asks the back end for another limit, or for none, and tells in a toast what came of it. */
export function useChangeLimit({ send, toastId, refusal, getTexts }: ChangeLimit) {
  const show = useToasts(state => state.show)

  return useWrite<UserLimitV2UpdateResult, { change: Change; /** Begins the form anew. */ onAnswer?: () => void }>({
    run: ({ change }) => send({ data: change }),
    toastId,
    refusal,
    refresh: client =>
      Promise.all([
        refreshLimits(client),
        // A limit that is reached keeps the player from playing, until it is changed.
        client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() }),
      ]),
    onSuccess(answer, { change, onAnswer }) {
      onAnswer?.()
      const { description, type } = describeLimitAnswer(answer, { refusal, ...getTexts(change, answer) })
      show({ description }, { type, id: toastId })
    },
  })
}
