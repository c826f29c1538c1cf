import type { PreviousDgojGamingSession } from '@/store/operations/gaming-sessions'
import { checkLossLimit, getBlockEnd, getLossLimitChoices, isRecentSession } from './gamingSessionRules'

test.each([
  { lossLimit: undefined, balance: 200, rule: 'required' },
  { lossLimit: NaN, balance: 200, rule: 'valid' },
  { lossLimit: -1, balance: 200, rule: 'minAmount' },
  { lossLimit: 0, balance: 0, rule: undefined },
  { lossLimit: 0.01, balance: 0, rule: 'maxAmount' },
  { lossLimit: 200, balance: 200, rule: undefined },
  { lossLimit: 200.01, balance: 200, rule: 'maxAmount' },
  { lossLimit: 200.01, balance: 200.006, rule: 'maxAmount' },
  { lossLimit: 5000, balance: undefined, rule: undefined },
])('a loss limit of $lossLimit with $balance on the account: $rule', ({ lossLimit, balance, rule }) => {
  expect(checkLossLimit(lossLimit, balance)).toBe(rule)
})

test.each([200, 64.2, 10.005, 0.01])('each share of a balance of %d can be chosen, and none is more', balance => {
  const choices = getLossLimitChoices(balance)
  expect(choices.map(({ percentage }) => percentage)).toEqual([25, 50, 75, 100])
  expect(choices.map(({ amount }) => checkLossLimit(amount, balance))).toEqual(choices.map(() => undefined))
  expect(Math.max(...choices.map(({ amount }) => amount))).toBeLessThanOrEqual(balance)
})

const END = 1_800_000_000
const ended = (nextSessionRestriction?: number): PreviousDgojGamingSession => ({
  currentState: {},
  endBalance: 0,
  endDate: END,
  restrictions: { timeLimit: 1800, notificationPeriod: 300, lossLimit: 10, nextSessionRestriction },
})

test.each([
  { previous: ended(900), second: 899, isRecent: true, blockedUntil: END + 900 },
  { previous: ended(900), second: 900, isRecent: true, blockedUntil: undefined },
  { previous: ended(86_400), second: 86_399, isRecent: false, blockedUntil: END + 86_400 },
  { previous: ended(0), second: 3599, isRecent: true, blockedUntil: undefined },
  { previous: ended(), second: 3600, isRecent: false, blockedUntil: undefined },
  { previous: undefined, second: 0, isRecent: false, blockedUntil: undefined },
])('$second s after $previous', ({ previous, second, isRecent, blockedUntil }) => {
  const now = (END + second) * 1000
  expect([isRecentSession(previous, now), getBlockEnd(previous, now)]).toEqual([isRecent, blockedUntil])
})
