import type { ActiveDepositLimits } from '@/store/operations/deposit-limits'
import { getDepositLimitWarning, getDepositState } from './depositStatus'

test.each([
  { depositId: '', depositSuccess: true, state: 'success' },
  { depositId: '', depositSuccess: false, state: 'error' },
  { depositId: '', state: 'error' },
  { depositId: 'd1', state: 'pending' },
  { depositId: 'd1', status: 'InProgress', state: 'pending' },
  { depositId: 'd1', status: 'Done', state: 'success' },
  { depositId: 'd1', status: 'Cancelled', state: 'error' },
  // Anybody can write an address that claims a success, or a failure.
  { depositSuccess: true, state: 'unknown' },
  { depositSuccess: false, state: 'unknown' },
  { depositId: 'd1', isForeign: true, isUnreadable: true, depositSuccess: true, state: 'unknown' },
  { depositId: 'd1', isForeign: true, status: 'Done', state: 'success' },
  { depositId: 'd1', depositSuccess: true, status: 'Refused', state: 'error' },
  { depositId: 'd1', depositSuccess: true, state: 'pending' },
  { depositId: 'd1', depositSuccess: false, status: 'Done', state: 'success' },
  { depositId: 'd1', depositSuccess: false, state: 'pending' },
  { depositId: 'd1', isUnreadable: true, state: 'pending' },
  { depositId: 'd1', isUnreadable: true, depositSuccess: true, state: 'success' },
])('%j', ({ state, ...outcome }) => expect(getDepositState(outcome)).toBe(state))

const used = (daily?: number, weekly?: number): ActiveDepositLimits => ({
  daily: { currentLimit: { value: 100 }, currentValue: daily },
  weekly: { currentLimit: { value: 400 }, currentValue: weekly },
  monthly: { currentLimit: { value: 0 }, currentValue: 900 },
})

test.each([
  { now: used(), warning: undefined },
  { now: used(49, 199), warning: undefined },
  { now: used(50), warning: 'half' },
  { now: used(100), warning: 'full' },
  { before: used(40), now: used(100), warning: 'full' },
  { before: used(60), now: used(90), warning: undefined },
  { before: used(60), now: used(90, 200), warning: 'half' },
  { before: used(60, 200), now: used(60, 200), warning: undefined },
])('$before, then $now, calls for the warning $warning', ({ before, now, warning }) => {
  expect(getDepositLimitWarning(now, before)).toBe(warning)
})
