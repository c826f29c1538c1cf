import { refreshLimits } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getRefusalText, type Refusal } from '@/i18n/getRefusalText'
import { useRequestDepositLimitUpdate } from '@/store/api/deposit-limits'
import type { UserLimitV2UpdateResult } from '@/store/records/deposit-limits'

const toastId = 'ChangeDepositLimitToast'
const group = 'profile.responsibleGaming.depositLimits.confirmation.permissionsErrorMessage'

/** A refusal comes within a good answer. */
const isTaken = ({ depositLimitUpdateRequest, permissionsError }: UserLimitV2UpdateResult) =>
  !!depositLimitUpdateRequest && !permissionsError

/** Sets the weekly limit of a new player, then goes on. A limit that was refused keeps the player where it can be changed. */
export function useSetFirstLimit(goOn: () => void) {
  const { mutateAsync } = useRequestDepositLimitUpdate()
  const refusal: Refusal = { general: 'profile.responsibleGaming.depositLimits.changeLimitErrorMessage' }

  return useWrite({
    changes: ['depositLimits'],
    run: (value: number) => mutateAsync({ data: { period: 'Weekly', updateRequestType: 'Update', value } }),
    toastId,
    refusal,
    refresh: refreshLimits,
    onSuccess(answer) {
      if (isTaken(answer)) return
      const description = getRefusalText(answer.permissionsError?.errorType, { group })
      useToasts.getState().show({ description }, { type: 'error', id: toastId })
    },
    onSuccessInFront: answer => isTaken(answer) && goOn(),
  })
}
