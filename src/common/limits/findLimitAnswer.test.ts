import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { findLimitAnswer } from './findLimitAnswer'

const set = { updateRequestType: 'Update', value: 50 } as const
const cancel = { updateRequestType: 'Cancel' } as const
const current = (value?: number): UserLimitV2 => ({ currentLimit: { value } })
const upcoming = (upcomingLimit: UserLimitV2['upcomingLimit']): UserLimitV2 => ({ ...current(20), upcomingLimit })

test.each([
  { change: set, limit: current(50), state: 'Approved' },
  { change: set, limit: current(20), state: undefined },
  { change: cancel, limit: current(0), state: 'Approved' },
  { change: cancel, limit: current(20), state: undefined },
  { change: cancel, limit: undefined, state: undefined },
  {
    change: set,
    limit: upcoming({ requestType: 'Update', value: 50, estimatedStartDate: 9 }),
    state: 'AwaitingCooldownPeriodUpdateRequest',
  },
  {
    change: cancel,
    limit: upcoming({ requestType: 'Cancel', estimatedStartDate: 9 }),
    state: 'AwaitingCooldownPeriodCancelRequest',
  },
  // Nobody knows when the bank will have decided.
  { change: set, limit: upcoming({ requestType: 'Update', value: 50 }), state: undefined },
  // The player wants to keep 20, but the raise is still to come.
  {
    change: { ...set, value: 20 },
    limit: upcoming({ requestType: 'Update', value: 50, estimatedStartDate: 9 }),
    state: undefined,
  },
])('$change beside $limit is $state', ({ change, limit, state }) => {
  const answer = findLimitAnswer(limit, change)
  expect(answer && answer.depositLimitUpdateRequest?.detailedRequestState).toBe(state ?? false)
})
