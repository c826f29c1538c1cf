import type { EActionSubType } from '@/base/enums'
import { getPickedIds, getSupportedActions } from './bundleRules'

test('only rewards that the app can show are offered, each with those kinds alone', () => {
  const kinds: (EActionSubType[] | undefined)[] = [
    ['AwardAvailablePromotion'],
    [],
    ['AwardBoost', 'TrustpilotReviewEmail'],
    undefined,
  ]
  const actions = kinds.map((actionSubTypes, actionId) => ({ actionId, name: [], actionSubTypes }))
  expect(getSupportedActions(actions).map(({ actionId, actionSubTypes }) => [actionId, actionSubTypes])).toEqual([
    [1, []],
    [2, ['AwardBoost']],
    [3, undefined],
  ])
})

test.each([
  { max: 1, picked: [1], id: 2, next: [2] },
  { max: 1, picked: [2], id: 2, next: [] },
  { max: 3, picked: [3, 1], id: 2, next: [3, 1, 2] },
  { max: 3, picked: [3, 1, 2], id: 1, next: [3, 2] },
  { max: 3, picked: [3, 1, 2], id: 4, next: undefined },
])('of at most $max, $id after $picked leaves $next', ({ max, picked, id, next }) => {
  expect(getPickedIds(picked, id, max)).toEqual(next)
})
