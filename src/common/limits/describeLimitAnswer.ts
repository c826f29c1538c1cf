import type { StatusVariant } from '@/design-system/StatusVariant'
import { getRefusalText, type Refusal } from '@/i18n/getRefusalText'
import { getLimitUpdateRequestType } from '@/store/helpers/getLimitUpdateRequestType'
import type { UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'

export type LimitAnswerTexts = {
  refusal: Refusal
  /** What may become of a request. */
  states: Refusal
  /** Says that the change holds, where the states have no sentence for it. */
  success?: string
}

/** What came of a request, for a toast. A refusal comes within a good answer, and a request that was taken may wait. */
export function describeLimitAnswer(
  { permissionsError, depositLimitUpdateRequest }: UserLimitV2UpdateResult,
  { refusal, states, success }: LimitAnswerTexts,
): { description: string; type: StatusVariant } {
  const reason = permissionsError?.errorType
  if (reason) return { description: getRefusalText(reason, refusal), type: 'error' }

  const state = depositLimitUpdateRequest?.detailedRequestState
  if (success && (!state || state === 'Approved')) return { description: success, type: 'success' }
  return { description: getRefusalText(state, states), type: getLimitUpdateRequestType(state) ?? 'error' }
}
