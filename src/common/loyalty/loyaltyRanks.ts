import { ELoyaltyRank } from '@/store/enums'
import type { LoyaltyRankTier, LoyaltyStatus } from '@/store/operations/loyalty'

/** The lowest rank is 1; without a rank it is 0. */
export const getRankIndex = (rank?: ELoyaltyRank | null) => Object.values<unknown>(ELoyaltyRank).indexOf(rank) + 1

export const hasRequiredRank = (rank: ELoyaltyRank, requiredRank: ELoyaltyRank) =>
  getRankIndex(rank) >= getRankIndex(requiredRank)

/** How far the player is on the way through a rank, or else to the next one. The highest has only a beginning. */
export function getRankProgress({ rankLoyaltyCoins = 0, pointsToNextRank = 0 }: LoyaltyStatus, rank?: LoyaltyRankTier) {
  const nextRank = Number((rankLoyaltyCoins + pointsToNextRank).toFixed(2))
  const target = rank?.pointsUpperbound || rank?.pointsLowerBound || nextRank
  return { points: Math.floor(rankLoyaltyCoins), target, fraction: target ? rankLoyaltyCoins / target : 0 }
}
