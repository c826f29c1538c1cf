import type { BoosterPackMissionEntry, MissionCriterion } from '@/store/booster-pack-client/operations'
import { getMissionRiveValues } from './missionViewModel'

const criterion: MissionCriterion = { ordinal: 4, status: 'Active', allowedToClaim: true }
const mission: BoosterPackMissionEntry = { id: 1, tierCompletionRatio: [], missionCriteria: [criterion] }

test.each([
  {
    ratios: [
      [2, 0.5],
      [1, 0.25],
    ],
    progress: 25,
  },
  { ratios: [[2, 0.5]], progress: 50 },
  { ratios: [[1, 1.2]], progress: 100 },
  { ratios: [], progress: 0 },
])('$ratios is a progress of $progress', ({ ratios, progress }) => {
  const tierCompletionRatio = ratios.map(([tier = 0, ratio = 0]) => ({ tier, ratio }))
  expect(getMissionRiveValues({ ...mission, tierCompletionRatio }, []).main.progress).toBe(progress)
})

test('a criterion claimed here counts as such at once', () => {
  const read = (ordinals: number[]) => getMissionRiveValues(mission, ordinals).criteria[0]?.values
  expect(read([])).toMatchObject({ canClaim: true, isClaimed: false })
  expect(read([4])).toMatchObject({ canClaim: false, isClaimed: true })
})

test('each tier counts from the start, and a blocked criterion is still to come', () => {
  const blocked = {
    ...criterion,
    status: 'Blocked',
    isBlocked: true,
    currentValue: '150',
    targetValues: ['100', '300', '0'],
  }
  const [card] = getMissionRiveValues({ ...mission, missionCriteria: [blocked] }, []).criteria
  expect(card?.values).toMatchObject({ status: 'Scheduled', isBlocked: true })
  expect(card?.tiers.map(({ progress }) => progress)).toEqual([100, 50, 0])
})
