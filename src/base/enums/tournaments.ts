/*
 * Names the kinds of tournament, where a player stands with one, and what entering it asks for.
 * Statuses and allowed actions are separate lists that both include `FailedToRetrieveStatus`, so a
 * failed lookup arrives as an ordinary value and needs a branch of its own.
 */
import { members } from './members'

export const ETournamentType = members('Fenrook', 'Multiplier')
export type ETournamentType = keyof typeof ETournamentType

export const ETournamentStatus = members(
  'ActiveRegistration',
  'CanNotRegister',
  'CanRegister',
  'FailedToRetrieveStatus',
  'NoRegistrationNeeded',
  'NotEnoughBalance',
  'NotLoggedIn',
  'PlayerDoesNotMeetRequirements',
)
export type ETournamentStatus = keyof typeof ETournamentStatus

export const ETournamentRegistrationStatusFilter = members('Active', 'Finished', 'Scheduled')
export type ETournamentRegistrationStatusFilter = keyof typeof ETournamentRegistrationStatusFilter

/**
 * Sorted by the alphabet, not by rank: `Diamond` comes before `Gold`. The endings match the names
 * in ELoyaltyRank, except that `Standard`, the lowest rank, has no entry.
 */
export const ETournamentAdditionalRequirement = members(
  'ParticipationMinimumLoyaltyRequirementBronze',
  'ParticipationMinimumLoyaltyRequirementDiamond',
  'ParticipationMinimumLoyaltyRequirementGold',
  'ParticipationMinimumLoyaltyRequirementPlatinum',
  'ParticipationMinimumLoyaltyRequirementSilver',
  'ParticipationMinimumLoyaltyRequirementVIP',
  'Unknown',
)
export type ETournamentAdditionalRequirement = keyof typeof ETournamentAdditionalRequirement

/** What a registered player may do next in a tournament. */
export const EAllowedActionStatus = members('BuyIn', 'FailedToRetrieveStatus', 'None', 'Play', 'Rebuy')
export type EAllowedActionStatus = keyof typeof EAllowedActionStatus

/** Whether a ticket pays for entering a tournament or is asked on top. */
export const TicketPolicy = members('NONE', 'REPLACES_BUY_IN', 'REQUIRED')
/**
 * `NONE` is a truthy string, so compare with it by name. The capitals and underscores belong to
 * the values and differ from the style of the other lists.
 */
export type TicketPolicy = keyof typeof TicketPolicy

export const SortOrder = members('asc', 'desc')
export type SortOrder = keyof typeof SortOrder
