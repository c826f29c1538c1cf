import type { EDetailedUserLimitV2Status } from '@/base/enums'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { findLimitAnswer } from './findLimitAnswer'

const set = { updateRequestType: 'Update', value: 50 } as const
const cancel = { updateRequestType: 'Cancel' } as const
const current = (value?: number): UserLimitV2 => ({ currentLimit: { value } })
const upcoming = (
  upcomingLimit: UserLimitV2['upcomingLimit'],
  currentLimitDetailedStatus?: EDetailedUserLimitV2Status,
): UserLimitV2 => ({
  currentLimit: { value: 20, enhancedStatusDetails: { currentLimitDetailedStatus } },
  upcomingLimit,
})
const ending = (value: number, currentLimitEstimatedEndDate: number): UserLimitV2 => ({
  currentLimit: { value, enhancedStatusDetails: { currentLimitEstimatedEndDate } },
})
const raise = upcoming({ requestType: 'Update', value: 50 }, 'AwaitingCooldownPeriodUpdateRequest')
const removal = upcoming({ requestType: 'Cancel' }, 'AwaitingCooldownPeriodCancelRequest')

test.each([
  { change: set, limit: current(50), state: 'Approved' },
  { change: set, limit: current(20), state: undefined },
  { change: cancel, limit: current(0), state: 'Approved' },
  { change: cancel, limit: current(20), state: undefined },
  { change: cancel, limit: undefined, state: undefined },
  { change: set, limit: raise, state: 'AwaitingCooldownPeriodUpdateRequest' },
  { change: cancel, limit: removal, state: 'AwaitingCooldownPeriodCancelRequest' },
  {
    change: set,
    limit: upcoming({ requestType: 'Update', value: 50 }, 'AwaitingApprovalFromNationalBank'),
    state: 'AwaitingApprovalFromNationalBank',
  },
  { change: set, limit: upcoming({ requestType: 'Update', value: 50 }), state: 'AwaitingCooldownPeriodUpdateRequest' },
  { change: cancel, limit: upcoming({ requestType: 'Cancel' }), state: 'AwaitingCooldownPeriodCancelRequest' },
  // A balance limit may only say that it ends.
  { change: set, limit: ending(20, 9), state: 'AwaitingCooldownPeriodUpdateRequest' },
  { change: cancel, limit: ending(20, 9), state: 'AwaitingCooldownPeriodCancelRequest' },
  { change: cancel, before: ending(20, 9), limit: ending(20, 9), state: undefined },
  { change: { ...set, value: 20 }, before: ending(20, 9), limit: current(20), state: 'Approved' },
  { change: { ...set, value: 15 }, before: ending(20, 9), limit: current(15), state: 'Approved' },
  // The player wants to keep 20, but the raise is still to come.
  { change: { ...set, value: 20 }, limit: raise, state: undefined },
  // An older change has come into force, or has always been there.
  { change: set, before: raise, limit: current(50), state: undefined },
  { change: cancel, before: removal, limit: current(), state: undefined },
  { change: set, before: current(50), limit: current(50), state: undefined },
])('$change beside $limit after $before is $state', ({ change, limit, before = current(20), state }) => {
  const answer = findLimitAnswer(limit, change, before)
  expect(answer && answer.depositLimitUpdateRequest?.detailedRequestState).toBe(state ?? false)
})
