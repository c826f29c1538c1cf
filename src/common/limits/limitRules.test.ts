import { checkLimit, getDepositLimitBounds } from './limitRules'
import { getStrictestLimit } from './useStrictestLimit'

const limit = (limitValue?: number, currentValue?: number) => ({ limitValue, currentValue })

test.each([
  { name: 'least left', limits: [limit(100, 40), limit(500, 470)], strictest: ['Weekly', 30] },
  { name: 'tie', limits: [limit(50, 30), limit(100, 80)], strictest: ['Daily', 20] },
  { name: 'only one', limits: [undefined, null, limit(100, 40)], strictest: ['Monthly', 60] },
  { name: 'nothing booked yet', limits: [limit(100), limit(500, 300)], strictest: ['Daily', 100] },
  { name: 'no limit value', limits: [limit(undefined, 40), limit(500, 0)], strictest: ['Weekly', 500] },
  { name: 'above the limit', limits: [limit(100, 140)], strictest: ['Daily', 0] },
  { name: 'none', limits: [], strictest: [undefined, undefined] },
])('strictest limit: $name', ({ limits, strictest }) => {
  const result = getStrictestLimit(...limits)
  expect([result.period, result.limit?.leftValue]).toEqual(strictest)
})

test.each([
  { entered: undefined, broken: 'required' },
  { entered: NaN, broken: 'valid' },
  { entered: -5, broken: 'positive' },
  { entered: 0, broken: 'positive' },
  { entered: 9.99, broken: 'minAmount' },
  { entered: 10, broken: undefined },
  { entered: 500, broken: undefined },
  { entered: 500.01, broken: 'maxAmount' },
])('a limit of $entered between 10 and 500: $broken', ({ entered, broken }) => {
  expect(checkLimit(entered, { min: 10, max: 500 })).toBe(broken)
})

test.each([
  { configured: undefined, maxValue: undefined, min: 0, max: Infinity },
  { configured: { minimumWeeklyLimit: 10, maximumWeeklyLimit: 1000 }, maxValue: undefined, min: 10, max: 1000 },
  { configured: { maximumWeeklyLimit: 1000 }, maxValue: 500, min: 0, max: 500 },
  {
    configured: { minimumWeeklyLimit: -1, maximumWeeklyLimit: 0, maximumDailyLimit: 50 },
    maxValue: 500,
    min: 0,
    max: 500,
  },
  { configured: { maximumWeeklyLimit: 1000 }, maxValue: 0, min: 0, max: 1000 },
])(
  '$configured with $maxValue from the back end bounds a weekly limit to $min and $max',
  ({ configured, maxValue, ...bounds }) => {
    expect(getDepositLimitBounds(configured, 'Weekly', maxValue)).toEqual(bounds)
  },
)
