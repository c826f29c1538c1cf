import { enGB } from 'date-fns/locale/en-GB'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { formatSessionLimit } from './formatSessionLimit'
import { getLimitActions, getLimitFigures } from './getLimitCard'
import { getLimitUse } from './overview/getLimitUse'

test.each([
  { used: 74, limit: 100, fill: 0.74, type: 'default' },
  { used: 75, limit: 100, fill: 0.75, type: 'warning' },
  { used: 99, limit: 100, fill: 0.99, type: 'warning' },
  { used: 100, limit: 100, fill: 1, type: 'error' },
  { used: 120, limit: 100, fill: 1, type: 'error' },
  { used: 0, limit: 0, fill: 1, type: 'error' },
  { used: 50, limit: null, fill: 0, type: 'default' },
])('$used of $limit fills the bar to $fill in the colour $type', ({ used, limit, ...bar }) => {
  expect(getLimitUse(used, limit)).toEqual(bar)
})

test.each([
  [59, undefined],
  [60, '1 minute'],
  [2700, '45 minutes'],
  [5400, '1 hour'],
  [90_000, '1 day 1 hour'],
  [31 * 86_400, '31 days'],
])('a time limit of %d seconds reads %s', (seconds, text) => {
  expect(formatSessionLimit(seconds, enGB)).toBe(text)
})

test.each([
  { limit: undefined, value: 0, left: 0, fill: 0 },
  { limit: { value: 100 }, value: 100, left: 100, fill: 0 },
  { limit: { value: 500, currentValue: 620 }, value: 500, left: 0, fill: 1.24 },
])('$limit', ({ limit, ...figures }) => {
  expect(getLimitFigures({ currentLimit: limit })).toEqual(figures)
})

const set: UserLimitV2 = { currentLimit: { value: 100, allowedToCancel: true } }
const declined: UserLimitV2 = {
  ...set,
  canUpdateToSpecialLimit: { allowed: false, reason: 'AwaitingDeclineCooldownPeriod' },
}

test.each([
  { case: 'a limit', limit: set, can: ['canCancel', 'canChangeHere'] },
  { case: 'no limit', limit: undefined, can: ['canChangeHere'] },
  { case: 'cancelling not offered', limit: set, configurations: {}, can: ['canChangeHere'] },
  { case: 'cancelling refused', limit: { currentLimit: { value: 100 } }, can: ['canChangeHere'] },
  {
    case: 'limits changed together',
    limit: set,
    configurations: { allowedToCancel: true, multiLimitUpdateEnabled: true },
    can: ['canCancel'],
  },
  { case: 'a declined request', limit: declined, can: ['isCoolingDown', 'canCancel', 'canChangeHere'] },
  {
    case: 'one that the screen tells of',
    limit: declined,
    options: { suppressCooldownWarning: true },
    can: ['canCancel', 'canChangeHere'],
  },
  { case: 'a limit shown elsewhere', limit: set, options: { hideTextInput: true }, can: ['canChangeElsewhere'] },
])('$case allows $can', ({ limit, configurations = { allowedToCancel: true }, options, can }) => {
  const actions = Object.entries(getLimitActions(limit, configurations, options))
  expect(actions.flatMap(([name, isOn]) => (isOn ? name : []))).toEqual(can)
})
