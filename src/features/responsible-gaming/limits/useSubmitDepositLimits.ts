import { findLimitAnswer } from '@/common/limits/findLimitAnswer'
import { getDepositLimitForPeriod } from '@/common/limits/useActiveDepositLimits'
import { refreshLimits } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useGetActiveDepositLimitsHook, useRequestDepositLimitUpdatesHook } from '@/store/api/deposit-limits'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'
import { isOutage } from '@/store/outage'

type Batch = UserLimitV2UpdateRequestBody[]

/** Asks for several limits at once. Any answer brings a result for each; one without an outcome tells of a failure. */
export function useSubmitDepositLimits(onResults: (results: UserLimitV2UpdateResult[]) => unknown) {
  const send = useRequestDepositLimitUpdatesHook()
  const readLimits = useGetActiveDepositLimitsHook()
  return useWrite<UserLimitV2UpdateResult[], Batch>({
    changes: ['depositLimits'],
    async run(batch) {
      const answer = await send(batch).catch(error => {
        if (isOutage(error)) throw error
      })
      return answer?.results ?? batch.map(({ period }) => ({ period }))
    },
    lookUp: {
      async find(batch) {
        const limits = await readLimits()
        const results = batch.map(
          change => !!change.period && findLimitAnswer(getDepositLimitForPeriod(limits, change.period), change),
        )
        return results.every(result => !!result) && results
      },
    },
    toastId: 'ChangeDepositLimitToast',
    refusal: { general: 'profile.responsibleGaming.depositLimits.changeLimitErrorMessage' },
    refresh: refreshLimits,
    onSuccess: onResults,
  })
}
