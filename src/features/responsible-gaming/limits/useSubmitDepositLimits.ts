import { refreshLimits } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useRequestDepositLimitUpdates } from '@/store/api/deposit-limits'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'
import { isOutage } from '@/store/outage'

type Batch = UserLimitV2UpdateRequestBody[]

/** Asks for several limits at once. Any answer brings a result for each; one without an outcome tells of a failure. */
export function useSubmitDepositLimits(onResults: (results: UserLimitV2UpdateResult[]) => unknown) {
  const { mutateAsync } = useRequestDepositLimitUpdates()
  return useWrite<UserLimitV2UpdateResult[], Batch>({
    changes: ['depositLimits'],
    async run(batch) {
      const answer = await mutateAsync({ data: batch }).catch(error => {
        if (isOutage(error)) throw error
      })
      return answer?.results ?? batch.map(({ period }) => ({ period }))
    },
    toastId: 'ChangeDepositLimitToast',
    refusal: { general: 'profile.responsibleGaming.depositLimits.changeLimitErrorMessage' },
    refresh: refreshLimits,
    onSuccess: onResults,
  })
}
