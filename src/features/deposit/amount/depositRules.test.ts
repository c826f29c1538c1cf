import type { ERequiredField } from '@/base/enums'
import type { UserLimitOverview } from '@/store/operations/account'
import type { LastDepositInfo } from '@/store/operations/deposits'
import {
  checkDepositAmount,
  getMissingFields,
  getStrictestUserLimits,
  needsOnlyAmount,
  stepDepositAmount,
} from './depositRules'

const left = (amount: number) => ({ limitValue: amount + 30, currentValue: 30 })
const toOverview = (limits: Partial<UserLimitOverview>) => limits as UserLimitOverview
const bounds = (minimumDepositAmount?: number, maximumDepositAmount?: number | null) => ({
  limits: { minimumDepositAmount, maximumDepositAmount },
})

test.each([
  { amount: undefined, method: bounds(10), broken: { rule: 'required' } },
  { amount: NaN, broken: { rule: 'required' } },
  { amount: 0, broken: { rule: 'required' } },
  { amount: -5, broken: { rule: 'minimumDepositAmount', bound: 0 } },
  { amount: 9, method: bounds(10), broken: { rule: 'minimumDepositAmount', bound: 10 } },
  { amount: 10, method: bounds(10, 10), broken: undefined },
  { amount: 11, method: bounds(10, 10), broken: { rule: 'maximumDepositAmount', bound: 10 } },
  { amount: 1_000_000, method: bounds(10, null), broken: undefined },
  // If the method's maximum equals the player's own limit, the limit is reported. The minimum always comes first.
  {
    amount: 51,
    method: bounds(0, 50),
    limits: { currentWeeklyDepositLimit: left(50), currentDailyDepositLimit: left(90) },
    broken: { rule: 'depositLimit', bound: 50, period: 'Weekly' },
  },
  {
    amount: 7,
    method: bounds(10),
    limits: { currentDailyDepositLimit: left(5) },
    broken: { rule: 'minimumDepositAmount', bound: 10 },
  },
  {
    amount: 41,
    limits: { currentDailyDepositLimit: left(50), currentMonthlyNetDepositLimit: left(40) },
    broken: { rule: 'netDepositLimit', bound: 40, period: 'Monthly' },
  },
  {
    amount: 1,
    limits: { currentBalanceLimit: { limitValue: 100, currentValue: 130 } },
    broken: { rule: 'balanceLimit', bound: 0 },
  },
  // The difference of these amounts is slightly below 654.33.
  { amount: 654.33, limits: { currentBalanceLimit: { limitValue: 1000, currentValue: 345.67 } }, broken: undefined },
  { amount: 500, limits: { currentDailyDepositLimit: {} }, broken: undefined },
])('$amount by $method under $limits breaks $broken', ({ amount, method, limits = {}, broken }) => {
  expect(checkDepositAmount(amount, method, getStrictestUserLimits(toOverview(limits)))).toEqual(broken)
})

test.each([
  { leftValue: 10, minimum: 10, isReached: false },
  { leftValue: 9, minimum: 10, isReached: true },
  { leftValue: 0, minimum: 0, isReached: true },
  { leftValue: undefined, minimum: 10, isReached: false },
])('a limit with $leftValue left is reached for a minimum of $minimum: $isReached', each => {
  const limit = each.leftValue === undefined ? undefined : left(each.leftValue)
  const overview = toOverview({ currentDailyDepositLimit: limit, currentBalanceLimit: limit })
  const { isDepositLimitReached, isBalanceLimitReached } = getStrictestUserLimits(overview, each.minimum)
  expect([isDepositLimitReached, isBalanceLimitReached]).toEqual([each.isReached, each.isReached])
})

test.each([
  { balance: 80, isExceeded: false },
  { balance: 85, isExceeded: false },
  { balance: 85.01, isExceeded: true },
])('a balance of $balance is above a limit of 85: $isExceeded', ({ balance, isExceeded }) => {
  const limits = toOverview({ currentBalanceLimit: { limitValue: 85, currentValue: balance } })
  const { isBalanceLimitReached, isBalanceLimitExceeded } = getStrictestUserLimits(limits, 10)
  expect([isBalanceLimitReached, isBalanceLimitExceeded]).toEqual([true, isExceeded])
})

test.each([
  { from: 35, by: 1, to: { next: 45 } },
  { from: 35, by: -1, to: { next: 25 } },
  { from: undefined, by: -1, to: { next: 10 } },
  { from: NaN, by: 1, to: { next: 10 } },
  { from: 15, by: -1, to: { rule: 'minimumDepositAmount', bound: 10 } },
  { from: 995, by: 1, to: { rule: 'maximumDepositAmount', bound: 1000 } },
] as const)('a step by $by from $from leads to $to', ({ from, by, to }) => {
  expect(stepDepositAmount(from, by, { ...bounds(10, 1000), depositAmountStep: 10 })).toEqual(to)
})

test('a text that the method asks for may not be blank', () => {
  const values = { walletId: '  ', code: '1234', verificationCode: undefined }
  expect(getMissingFields(values, ['WalletId', 'Code', 'UsePreviousCard'])).toEqual(['walletId'])
})

test.each<{ asked?: ERequiredField[]; last?: Pick<LastDepositInfo, 'requiredFields'>; isEnough: boolean }>([
  { asked: undefined, isEnough: true },
  { asked: ['UsePreviousCard'], isEnough: true },
  { asked: ['WalletId'], isEnough: false },
  { asked: ['WalletId'], last: { requiredFields: { walletId: 'w1' } }, isEnough: true },
  { asked: ['WalletId', 'Code'], last: { requiredFields: { walletId: 'w1', code: '1234' } }, isEnough: false },
])('where $asked is asked for after $last, an amount is enough: $isEnough', ({ asked, last, isEnough }) => {
  expect(needsOnlyAmount({ requiredFields: asked }, last)).toBe(isEnough)
})
