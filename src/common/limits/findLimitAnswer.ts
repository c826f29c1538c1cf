import type {
  UserLimitV2,
  UserLimitV2UpdateRequestBody,
  UserLimitV2UpdateResult,
} from '@/store/operations/deposit-limits'

/**
 * If the answer to a change got lost, this finds it out from the limit: the change is in force, or has a date from
 * which it will be. If another change is still to come, the outcome is uncertain and the answer is false.
 */
export function findLimitAnswer(
  limit: UserLimitV2 | undefined,
  { period, updateRequestType, value }: UserLimitV2UpdateRequestBody,
): UserLimitV2UpdateResult | false {
  if (!limit) return false
  const { currentLimit, upcomingLimit: upcoming } = limit
  if (!upcoming && (currentLimit?.value || undefined) === value)
    return { period, depositLimitUpdateRequest: { detailedRequestState: 'Approved' } }

  const expectedStartDate = upcoming?.estimatedStartDate
  const isAwaited = upcoming?.requestType === updateRequestType && (value === undefined || upcoming.value === value)
  if (!expectedStartDate || !isAwaited) return false
  const detailedRequestState = `AwaitingCooldownPeriod${updateRequestType}Request` as const
  return { period, depositLimitUpdateRequest: { detailedRequestState, expectedStartDate } }
}
