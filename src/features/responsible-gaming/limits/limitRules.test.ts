import type { EUserLimitV2Period } from '@/base/enums'
import type { UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'
import { canAdjustLimits, compareWithDefault } from './depositLimitRules'
import { buildDepositLimitBatch, groupIdenticalResults } from './limitUpdateResults'
import { getSessionLimitBounds, toSeconds } from './sessionLimitRules'

test.each([
  { from: undefined, to: 500, story: 'fallBelowDefaultValue' },
  { from: 0, to: 1500, story: 'stayAboveDefaultValue' },
  { from: 1001, to: 1000, story: 'fallBelowDefaultValue' },
  { from: 1000, to: 1001, story: 'exceedDefaultValue' },
  { from: 800, to: 900, story: 'stayBelowDefaultValue' },
  { from: 800, to: undefined, story: 'exceedDefaultValue' },
  { from: 1001, to: undefined, story: 'stayAboveDefaultValue' },
  { from: 1500, to: 1501, story: 'stayAboveDefaultValue' },
  // Who regrets a removal asks for the limit in force.
  { from: 1500, to: 1500, story: undefined },
  { from: 1500, to: 1001, story: undefined },
])('from $from to $to, with 1000 as the usual limit: $story', ({ from, to, story }) => {
  expect(compareWithDefault(to, from, 1000)).toBe(story)
})

const enabledPeriods: EUserLimitV2Period[] = ['Daily', 'Weekly']

test.each([
  { case: 'that is offered', configurations: { multiLimitUpdateEnabled: true, enabledPeriods }, can: true },
  { case: 'limits change one by one', configurations: { enabledPeriods }, can: false },
  { case: 'no period is offered', configurations: { multiLimitUpdateEnabled: true }, can: false },
])('when $case, several limits can change together: $can', ({ configurations, can }) => {
  expect(canAdjustLimits(configurations)).toBe(can)
})

test.each([
  { period: 'Daily', configured: {}, maxValue: undefined, min: 1, max: 24 },
  { period: 'Weekly', configured: {}, maxValue: undefined, min: 1, max: 168 },
  { period: 'Monthly', configured: {}, maxValue: undefined, min: 1, max: 31 },
  { period: 'Daily', configured: { minimumDailyLimit: 3601 }, maxValue: 90_000, min: 2, max: 25 },
  { period: 'Daily', configured: { maximumDailyLimit: 1800 }, maxValue: 90_000, min: 1, max: 0 },
  { period: 'Monthly', configured: { maximumMonthlyLimit: 10 * 86_400 }, maxValue: 0, min: 1, max: 10 },
] as const)('a $period time limit goes from $min to $max', ({ period, configured, maxValue, ...bounds }) => {
  expect(getSessionLimitBounds(configured, period, maxValue)).toEqual(bounds)
})

test.each([
  { period: 'Daily', entered: 1.1, seconds: 3960 },
  { period: 'Weekly', entered: 168, seconds: 604_800 },
  { period: 'Monthly', entered: 2, seconds: 172_800 },
] as const)('$entered for a $period limit are $seconds seconds', ({ period, entered, seconds }) => {
  expect(toSeconds(period, entered)).toBe(seconds)
})

test('only filled periods are asked for, in the order of the form', () => {
  const values = { Monthly: 900, Weekly: NaN, Daily: 50 }
  expect(buildDepositLimitBatch(values, ['Daily', 'Weekly', 'Monthly'])).toEqual([
    { period: 'Daily', updateRequestType: 'Update', value: 50 },
    { period: 'Monthly', updateRequestType: 'Update', value: 900 },
  ])
})

test('results with the same outcome become one, and a refusal counts before a state', () => {
  const request = (id: number) => ({ id, detailedRequestState: 'Approved' as const })
  const results: UserLimitV2UpdateResult[] = [
    { period: 'Daily', depositLimitUpdateRequest: request(1) },
    { period: 'Weekly', depositLimitUpdateRequest: request(2), permissionsError: { errorType: 'UserNotVerified' } },
    { period: 'Monthly', depositLimitUpdateRequest: request(3) },
  ]
  expect(
    groupIdenticalResults(results).map(({ periods, result }) => [periods, result.depositLimitUpdateRequest?.id]),
  ).toEqual([
    [['Daily', 'Monthly'], 1],
    [['Weekly'], 2],
  ])
  expect(groupIdenticalResults([{ period: 'Daily' }, { period: 'Weekly' }])).toHaveLength(1)
})
