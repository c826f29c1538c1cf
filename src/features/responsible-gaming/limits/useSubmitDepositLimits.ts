import { refreshLimits } from '@/core/reading/refreshes'
import { NO_READ_TELLS } from '@/core/writing/findOutcome'
import { useWrite } from '@/core/writing/useWrite'
import { useRequestDepositLimitUpdates } from '@/store/api/deposit-limits'
import { isAnswerLost } from '@/store/helpers/getReason'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'

type Batch = UserLimitV2UpdateRequestBody[]

/** Asks for several limits at once. Any answer brings a result for each; one without an outcome tells of a failure. */
export function useSubmitDepositLimits(onResults: (results: UserLimitV2UpdateResult[]) => unknown) {
  const { mutateAsync } = useRequestDepositLimitUpdates()
  return useWrite<UserLimitV2UpdateResult[], Batch>({
    changes: ['depositLimits'],
    async run(batch) {
      const answer = await mutateAsync({ data: batch }).catch(error => {
        if (isAnswerLost(error)) throw error
      })
      return answer?.results ?? batch.map(({ period }) => ({ period }))
    },
    lookUp: NO_READ_TELLS,
    toastId: 'ChangeDepositLimitToast',
    refusal: { general: 'profile.responsibleGaming.depositLimits.changeLimitErrorMessage' },
    refresh: refreshLimits,
    onSuccess: onResults,
  })
}
