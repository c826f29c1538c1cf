import type {
  UserLimitV2,
  UserLimitV2UpdateRequestBody,
  UserLimitV2UpdateResult,
} from '@/store/operations/deposit-limits'

/**
 * The answer to a change whose own answer got lost, as far as the limit tells it: it holds by now, or has a date from
 * which it will. An older change that is still to come would undo it, so then nothing is certain.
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
