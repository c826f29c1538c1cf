import { ELoyaltyRank } from '@/base/enums'
import type { LoyaltyRankTier, LoyaltyStatus } from '@/store/operations/loyalty'

/** The lowest rank is 1; without a rank it is 0. */
export const getRankIndex = (rank?: ELoyaltyRank | null) => Object.values<unknown>(ELoyaltyRank).indexOf(rank) + 1

export const hasRequiredRank = (rank: ELoyaltyRank, requiredRank: ELoyaltyRank) =>
  getRankIndex(rank) >= getRankIndex(requiredRank)

/**
 * The player's progress to the upper bound of a rank, or to the next rank if none is given. The highest rank has only a
 * lower bound, which then counts.
 */
export function getRankProgress({ rankLoyaltyCoins = 0, pointsToNextRank = 0 }: LoyaltyStatus, rank?: LoyaltyRankTier) {
  const nextRank = Number((rankLoyaltyCoins + pointsToNextRank).toFixed(2))
  const target = rank?.pointsUpperbound || rank?.pointsLowerBound || nextRank
  return { points: Math.floor(rankLoyaltyCoins), target, fraction: target ? rankLoyaltyCoins / target : 0 }
}
