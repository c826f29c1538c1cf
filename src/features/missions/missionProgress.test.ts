import type { MissionCriterion } from '@/store/booster-pack-client/operations'
import { calculateCriteriaTierStops, calculateMissionProgressPercentage, getMissionProgress } from './missionProgress'

test.each([
  { current: 50, targets: ['100', '200'], tier: 0, percentage: 50 },
  { current: 150, targets: ['100', '200'], tier: 1, percentage: 50 },
  { current: 200, targets: ['100', '200'], tier: 0, percentage: 100 },
  { current: 50, targets: ['100', '200'], tier: 2, percentage: 0 },
  { current: 50, targets: ['100', '200'], tier: 1, percentage: 0 },
  { current: 33.7, targets: ['100'], tier: 0, percentage: 33 },
  { current: 29, targets: ['100'], tier: 0, percentage: 29 },
  { current: 150, targets: ['100', '100', '300'], tier: 1, percentage: 100 },
  { current: 100, targets: ['100', '100', '300'], tier: 1, percentage: 0 },
  { current: 50, targets: [], tier: 0, percentage: 0 },
  { current: NaN, targets: ['100'], tier: 0, percentage: 0 },
])('tier $tier of $targets is at $percentage% with $current', ({ current, targets, tier, percentage }) => {
  expect(calculateMissionProgressPercentage(current, targets, tier)).toBe(percentage)
})

test('a goal of 0 has no stops', () => {
  expect(calculateCriteriaTierStops(['100', '0'])).toEqual([])
})

const criterion = (more: Partial<MissionCriterion>): MissionCriterion => ({ ordinal: 1, ...more })
const done = criterion({ targetValues: ['5'], criteriaTier: 1 })

test.each([
  [
    'a criterion with tiers by those',
    [criterion({ targetValues: ['100', '250', '500'], currentValue: '300', criteriaTier: 2 })],
    { tiers: { completed: 2, total: 3 }, progress: 0.6, stops: [0.2, 0.5, 1] },
  ],
  [
    'one with a single target by its percentage',
    [criterion({ targetValues: ['500'], currentValue: '300' })],
    { percentage: 60, progress: 0.6 },
  ],
  [
    'several criteria by how many are done; one without a target never is',
    [done, criterion({ targetValues: ['5', '9'], criteriaTier: 1 }), criterion({ criteriaTier: 3 })],
    { percentage: 33, progress: 0.33 },
  ],
  ['a mission without criteria as not begun', [], { percentage: 0, progress: 0 }],
])('shows %s', (_, criteria, progress) => {
  expect(getMissionProgress(criteria)).toEqual(progress)
})
