import type { BoosterPackMissionEntry, MissionCriterion } from '@/store/booster-pack-client/operations'
import { calculateTierAndCriteriaFromRiveEvent, getMissionInputs } from './missionInputs'

const mission: BoosterPackMissionEntry = { id: 1, tierCompletionRatio: [], missionCriteria: [] }

test('nothing is active in a mission without criteria', () => {
  expect(getMissionInputs(mission, 'DE')).toMatchObject({
    langIndex: 0,
    RankIndex: 0,
    ActiveDate: 0,
    AllowedToClaimCriteria: false,
    ShowViewPrize: true,
    TierCompletionRatio: 0,
  })
})

test('criteria count from 0 or from 1, as each input wants it', () => {
  const missionCriteria: MissionCriterion[] = [
    { ordinal: 7, status: 'Expired', claimed: true },
    {
      ordinal: 8,
      status: 'Active',
      claimed: true,
      allowedToClaim: true,
      enrolled: true,
      targetValues: ['8'],
      currentValue: '2',
    },
  ]
  const entry = { ...mission, rank: 'Gold' as const, missionCriteria, tierCompletionRatio: [{ tier: 1, ratio: 0.4 }] }
  expect(getMissionInputs(entry, 'FR')).toMatchObject({
    langIndex: 1,
    RankIndex: 3,
    ActiveDate: 2,
    AllowedToClaimCriteria: true,
    'AllowedToClaimCriteria 1': false,
    'AllowedToClaimCriteria 2': true,
    'EnrollCriteriaIndex 1': true,
    C1_Progress: 25,
    T0C1: 25,
    ShowViewPrize: false,
    TierCompletionRatio: 40,
  })
})

test.each<[Partial<MissionCriterion>, number]>([
  [{ status: 'Active' }, 2],
  [{ status: 'Active', claimed: true }, 3],
  [{ status: 'Expired' }, 0],
  [{ status: 'Expired', claimed: true }, 1],
  [{ status: 'Blocked' }, 4],
  [{}, 4],
  [{ status: 'Active', criteriaTier: 2, boosterPackIds: [null, null] }, 3],
  [{ status: 'Active', criteriaTier: 2, boosterPackIds: [null, 5] }, 2],
])('%j has the status %i', (criterion, status) => {
  expect(getMissionInputs({ ...mission, missionCriteria: [{ ordinal: 1, ...criterion }] }, 'EN').C0_StatusIndex).toBe(
    status,
  )
})

test.each([
  ['PlayT1C3', { tier: 1, criteria: 3 }],
  ['Play 1 0 7', { tier: 1, criteria: 0 }],
  ['Play 1', null],
])('%s names %j', (name, place) => {
  expect(calculateTierAndCriteriaFromRiveEvent(name)).toEqual(place)
})
