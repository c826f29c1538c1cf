import type { StatusVariant } from '@/design-system/StatusVariant'
import { getRefusalText, type Refusal } from '@/i18n/getRefusalText'
import { getLimitUpdateRequestType } from '@/store/helpers/getLimitUpdateRequestType'
import type { UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'

export type LimitAnswerTexts = {
  refusal: Refusal
  /** What may become of a request. */
  states: Refusal
  /** The text for a change that is in force at once. Without it the texts of `states` are used. */
  success?: string
}

/**
 * The toast after a request to change a limit. A successful answer may still contain a refusal, and an accepted request
 * may have to wait before it takes effect.
 */
export function describeLimitAnswer(
  { permissionsError, depositLimitUpdateRequest }: UserLimitV2UpdateResult,
  { refusal, states, success }: LimitAnswerTexts,
): { description: string; type: StatusVariant } {
  const reason = permissionsError?.errorType
  if (reason) return { description: getRefusalText(reason, refusal), type: 'error' }

  const state = depositLimitUpdateRequest?.detailedRequestState
  if (success && state === 'Approved') return { description: success, type: 'success' }
  return { description: getRefusalText(state, states), type: getLimitUpdateRequestType(state) ?? 'error' }
}
