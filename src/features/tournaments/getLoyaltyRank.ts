import type { ELoyaltyRank, ETournamentAdditionalRequirement } from '@/base/enums'

const ranks: Record<ETournamentAdditionalRequirement, ELoyaltyRank> = {
  Unknown: 'Standard',
  ParticipationMinimumLoyaltyRequirementBronze: 'Bronze',
  ParticipationMinimumLoyaltyRequirementSilver: 'Silver',
  ParticipationMinimumLoyaltyRequirementGold: 'Gold',
  ParticipationMinimumLoyaltyRequirementPlatinum: 'Platinum',
  ParticipationMinimumLoyaltyRequirementDiamond: 'Diamond',
  ParticipationMinimumLoyaltyRequirementVIP: 'VIP',
}

/** The rank that a player needs to enter. */
export const getLoyaltyRank = (requirement?: ETournamentAdditionalRequirement) =>
  requirement && (ranks[requirement] as ELoyaltyRank | undefined)
