import type { FreeSpinsAward } from '@/store/operations/free-spins'
import { canBePlayed, getFreeSpinsDisplayType, getFreeSpinsRemainingValue } from './freeSpins'

test.each([
  { type: 'FreeSpins', awarded: 10, used: 3, stake: 0.1, readsAs: 'FreeSpins', left: 0.7 },
  { type: 'FreeChips', awarded: 5, used: 5, stake: 1, readsAs: 'FreeChips', left: 0 },
  { type: 'FreeSpinsBonusRounds', awarded: 2, used: 0, stake: 1.5, readsAs: 'FreeSpinsBonusRounds', left: 3 },
  { type: 'FreeSpinsBonusRounds', awarded: 0, used: 3, stake: 1.5, readsAs: 'FreeSpinsBonusRounds', left: 0 },
  { type: 'CountdownFreeSpins', awarded: 0, used: 4, stake: 0.2, readsAs: 'CountdownFreeSpins', left: undefined },
  { type: 'FlexibleFreeSpins', awarded: 10, used: 1, stake: 0.2, budget: 2, readsAs: 'FreeSpins', left: 1.8 },
  { type: 'FlexibleFreeSpins', awarded: 0, used: 0, stake: 0.2, budget: 25, readsAs: 'FlexibleFreeSpins', left: 25 },
  { type: 'FlexibleFreeSpins', awarded: 10, used: 1, stake: 0, budget: 25, readsAs: 'FlexibleFreeSpins', left: 0 },
  { type: 'FlexibleFreeSpins', awarded: 0, used: 0, stake: 0, readsAs: 'FlexibleFreeSpins', left: 0 },
] as const)(
  '$awarded $type at $stake with $used used read as $readsAs, worth $left',
  ({ type, awarded, used, stake, readsAs, left, ...rest }) => {
    const award = {
      freeSpinsType: type,
      numberOfSpinsAwarded: awarded,
      numberOfSpinsUsed: used,
      stakePerSpin: stake,
      totalValue: 'budget' in rest ? rest.budget : undefined,
    }
    const value = getFreeSpinsRemainingValue(award)
    expect(getFreeSpinsDisplayType(award)).toBe(readsAs)
    expect(value && Math.round(value * 100) / 100).toBe(left)
  },
)

test.each<[Partial<FreeSpinsAward>, boolean]>([
  [{}, true],
  [{ expiryDate: 101 }, true],
  [{ expiryDate: 100 }, false],
  [{ numberOfSpinsUsed: 10 }, false],
  [{ status: 'ReadyToBeClaimed' }, false],
  [{ freeSpinsType: 'CountdownFreeSpins', numberOfSpinsAwarded: 0 }, true],
])('whether %j can be played: %s', (change, isPlayable) => {
  const award = { id: 1, freeSpinsType: 'FreeSpins', status: 'Awarded', stakePerSpin: 0.1 } as const
  const spins = { numberOfSpinsAwarded: 10, numberOfSpinsUsed: 3 }
  expect(canBePlayed({ ...award, ...spins, ...change }, 100_000)).toBe(isPlayable)
})
