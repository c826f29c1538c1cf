import type { FreeSpinsAward } from '@/store/operations/free-spins'

/** Whether a budget comes as a number of spins at a fixed stake. */
export const hasFlexibleSplit = ({
  numberOfSpinsAwarded,
  stakePerSpin,
}: Pick<FreeSpinsAward, 'numberOfSpinsAwarded' | 'stakePerSpin'>) => numberOfSpinsAwarded > 0 && stakePerSpin > 0

type Kind = Pick<FreeSpinsAward, 'freeSpinsType' | 'numberOfSpinsAwarded' | 'stakePerSpin'>

/** The kind whose words describe the award: a budget that comes as spins reads like plain free spins. */
export const getFreeSpinsDisplayType = (award: Kind) =>
  award.freeSpinsType === 'FlexibleFreeSpins' && hasFlexibleSplit(award) ? 'FreeSpins' : award.freeSpinsType

/** What the unused spins are worth in euro; nothing for those that count time instead of spins. */
export function getFreeSpinsRemainingValue(award: Kind & Pick<FreeSpinsAward, 'numberOfSpinsUsed' | 'totalValue'>) {
  const { freeSpinsType, numberOfSpinsAwarded, numberOfSpinsUsed, stakePerSpin, totalValue = 0 } = award
  if (freeSpinsType === 'CountdownFreeSpins') return undefined
  // Nobody but the game knows how much of such a budget is left once it is begun.
  if (freeSpinsType === 'FlexibleFreeSpins' && !hasFlexibleSplit(award)) return numberOfSpinsUsed > 0 ? 0 : totalValue
  return Math.max(0, numberOfSpinsAwarded - numberOfSpinsUsed) * stakePerSpin
}

/** Whether an award can be played now: it has begun, has not run out, and something is left of it. */
export const canBePlayed = (award: FreeSpinsAward, now: number) =>
  award.status === 'Awarded' &&
  (award.expiryDate || Infinity) * 1000 > now &&
  (getFreeSpinsRemainingValue(award) ?? Infinity) > 0
