import { findLimitAnswer } from '@/common/limits/findLimitAnswer'
import { getDepositLimitForPeriod } from '@/common/limits/useActiveDepositLimits'
import { refreshAfterLimitChange } from '@/common/limits/useChangeLimit'
import { useWrite } from '@/core/writing/useWrite'
import { useGetActiveDepositLimitsHook, useRequestDepositLimitUpdatesHook } from '@/store/api/deposit-limits'
import type {
  ActiveDepositLimits,
  UserLimitV2UpdateRequestBody,
  UserLimitV2UpdateResult,
} from '@/store/operations/deposit-limits'
import { isOutage, Outage } from '@/store/outage'

type Batch = UserLimitV2UpdateRequestBody[]

/** Asks for several limits at once. Any answer brings a result for each; one without an outcome tells of a failure. */
export function useSubmitDepositLimits(onResults: (results: UserLimitV2UpdateResult[]) => unknown) {
  const send = useRequestDepositLimitUpdatesHook()
  const readLimits = useGetActiveDepositLimitsHook()
  return useWrite<UserLimitV2UpdateResult[], Batch, ActiveDepositLimits>({
    changes: ['depositLimits'],
    async run(batch) {
      const answer = await send(batch).catch(error => {
        if (isOutage(error)) throw error
        return { results: batch.map(({ period }) => ({ period })) }
      })
      // A good answer without results is as good as lost: the limits tell.
      if (!answer.results) throw new Outage(answer)
      return answer.results
    },
    lookUp: {
      before: () => readLimits(),
      async find(batch, before) {
        const limits = await readLimits()
        const results = batch.map(change => {
          const find = (all: ActiveDepositLimits) => change.period && getDepositLimitForPeriod(all, change.period)
          return findLimitAnswer(find(limits), change, find(before))
        })
        return results.every(result => !!result) && results
      },
    },
    toastId: 'ChangeDepositLimitToast',
    refusal: { general: 'profile.responsibleGaming.depositLimits.changeLimitErrorMessage' },
    refresh: refreshAfterLimitChange,
    onSuccess: onResults,
  })
}
