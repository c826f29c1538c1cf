import { formatZentils } from './formatZentils'
import { getRankIndex, getRankProgress, hasRequiredRank } from './loyaltyRanks'

const silver = { rankLoyaltyCoins: 1500.6, pointsToNextRank: 499.4 }

test.each([
  { case: 'to the next rank', status: { rankLoyaltyCoins: 1234.5, pointsToNextRank: 265.5 }, shown: [1234, 1500] },
  { case: 'of a beginner', status: { rankLoyaltyCoins: 0.1, pointsToNextRank: 0.2 }, shown: [0, 0.3] },
  { case: 'of nobody', status: {}, shown: [0, 0] },
  { case: 'through a rank', rank: { pointsLowerBound: 1000, pointsUpperbound: 5000 }, shown: [1500, 5000] },
  { case: 'at the highest rank', rank: { pointsLowerBound: 250_000, pointsUpperbound: 0 }, shown: [1500, 250_000] },
  { case: 'through a rank without borders', rank: {}, shown: [1500, 2000] },
])('the way $case reads $shown', ({ status = silver, rank, shown }) => {
  const { points, target, fraction } = getRankProgress(status, rank && { rankName: 'Silver', ...rank })
  expect([points, target]).toEqual(shown)
  expect(fraction).toBeCloseTo(target && status.rankLoyaltyCoins! / target, 3)
})

test.each([
  [12.341, '12.35'],
  [0.001, '0.01'],
  [1234.5, '1,234.50'],
  // Three times 1.1 in the computer's arithmetic.
  [3.3000000000000003, '3.30'],
])('%d of the loyalty currency reads %s', (amount, text) => {
  expect(formatZentils(amount, 'en')).toBe(text)
})

test.each([
  ['Gold', 'Silver', true],
  ['Gold', 'Gold', true],
  ['Gold', 'Platinum', false],
] as const)('%s reaches %s: %s', (rank, required, isReached) => {
  expect(hasRequiredRank(rank, required)).toBe(isReached)
})

test('the animations count ranks from 1', () => {
  expect([getRankIndex(), getRankIndex('Standard'), getRankIndex('VIP')]).toEqual([0, 1, 7])
})
