import type { LimitOverviewEntry, UserLimitOverview } from '@/store/operations/account'
import { hasReachedAnyLimit } from './hasReachedAnyLimit'

const withLimits = (...[daily = null, balance = null]: (LimitOverviewEntry | null)[]) =>
  ({ currentDailyDepositLimit: daily, currentBalanceLimit: balance }) as UserLimitOverview

test.each([
  ['no answer yet', undefined, false],
  ['no limits', withLimits(), false],
  ['just below', withLimits({ limitValue: 100, currentValue: 99.99 }), false],
  ['exactly used up', withLimits({ limitValue: 100, currentValue: 100 }), true],
  ['lowered below what was used', withLimits({ limitValue: 50, currentValue: 80 }), true],
  [
    'only the second one',
    withLimits({ limitValue: 100, currentValue: 0 }, { limitValue: 500, currentValue: 620 }),
    true,
  ],
  ['a limit of nothing', withLimits({ limitValue: 0, currentValue: 0 }), true],
  ['an entry without a limit', withLimits({}), false],
])('%s', (_, overview, isReached) => {
  expect(hasReachedAnyLimit(overview)).toBe(isReached)
})
