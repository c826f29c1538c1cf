import { ELoyaltyRank } from '@/store/enums'

/** The lowest rank is 1; without a rank it is 0. */
export const getRankIndex = (rank?: ELoyaltyRank | null) => Object.values<unknown>(ELoyaltyRank).indexOf(rank) + 1

export const hasRequiredRank = (rank: ELoyaltyRank, requiredRank: ELoyaltyRank) =>
  getRankIndex(rank) >= getRankIndex(requiredRank)
