import { members } from '@/base/enums/members'

/** The `type` of a refused claim of a pack. */
export const BoosterPackError = members(
  'BoosterPackAlreadyClaimedByUser',
  'BoosterPackExpired',
  'BoosterPackUndefined',
  'BoosterPackUserMismatch',
  'NotAllowedToReceivePromotions',
)

/** The `type` of a refused mission operation. */
export const EBoosterPackMissionBadRequestType = members(
  'MissionUserStateNotFound',
  'AlreadyEnrolled',
  'AlreadyCashedOut',
  'MissionNotActive',
  'UserIdMismatch',
  'BoosterPackNotFound',
  'NotAllowedToReceivePromotions',
  'NotEligibleForCashout',
  'LoyaltyRankRequirementNotMetEnum',
  'MissionRevoked',
  'UserStateNotActive',
  'NotAllowedToEnroll',
  'MissionNotFound',
  'MissionUserStateAlreadyRevoked',
  'MissionUserStateAlreadyCashedOut',
  'CriteriaProgressionRewardNotConfigured',
  'CriteriaProgressionAlreadyCashedOut',
  'CriteriaProgressionNotActive',
  'CriteriaProgressionNotEligibleForCashOut',
  'MilestoneNotFound',
  'MissionCancelled',
  'MissionAlreadyCancelled',
  'NotAllowedToCancel',
  'CriteriaProgressionNotFound',
  'CriteriaGroupProgressionNotFound',
  'CriteriaGroupProgressionAlreadyCashedOut',
  'CriteriaGroupNotActive',
  'CriteriaGroupNotCompleted',
  'CriteriaGroupRewardNotConfigured',
  'CriteriaGroupDependencyNotSatisfied',
  'CriteriaDependencyNotSatisfied',
  'CriteriaProgressionInvalidValueFormat',
  'NotAllowedForRegulator',
)
export type EBoosterPackMissionBadRequestType = keyof typeof EBoosterPackMissionBadRequestType

export const EBoosterPackMissionRewardIcon = members(
  'Generic',
  'MultiReward',
  'FreeSpins',
  'Cash',
  'Voucher',
  'LoyaltyPoints',
  'VaultTokens',
  'DepositBonus',
  'Boost',
)
export type EBoosterPackMissionRewardIcon = keyof typeof EBoosterPackMissionRewardIcon

export const EMissionRewardType = members(
  'Unknown',
  'MultiReward',
  'AvailablePromotion',
  'ClaimablePromotion',
  'FreeSpins',
  'ClaimableSportBonus',
  'ContestQuestionEntry',
  'FreeCash',
  'LoyaltyPoints',
  'Voucher',
  'VaultTokens',
  'Boost',
  'PlaythroughBonus',
  'DepositBonus',
  'BoosterPack',
  'BoosterPackMission',
  'LoyaltyShopItemPurchaseKey',
  'ActionBundle',
  'ClaimableSportsBoostedAccount',
  'FenrookTournamentTicket',
  'Cashback',
)
export type EMissionRewardType = keyof typeof EMissionRewardType

/** Packs still to open, and opened ones. */
export const EBoosterPackStatus = members('Active', 'Claimed')
export type EBoosterPackStatus = keyof typeof EBoosterPackStatus

/** Not the `ESortOrder` of the main back end, whose members differ. */
export const ESortOrder = members('Desc')
export type ESortOrder = keyof typeof ESortOrder

export const EBoosterPackRenderMode = members('RiveWithDataBinding')
export type EBoosterPackRenderMode = keyof typeof EBoosterPackRenderMode

export const EBoosterPackMissionStatus = members('Active', 'Scheduled', 'Claimed')
export type EBoosterPackMissionStatus = keyof typeof EBoosterPackMissionStatus

/** Any other text: the classic animation. */
export const EBoosterPackMissionRenderMode = members('Simple', 'RiveWithDataBinding')
export type EBoosterPackMissionRenderMode = keyof typeof EBoosterPackMissionRenderMode

export const ECriteriaProgressionStatus = members('Scheduled', 'Active', 'Expired', 'Blocked')
export type ECriteriaProgressionStatus = keyof typeof ECriteriaProgressionStatus

/** The criteria that are not about play; any other text is a game criterion. Spelt as the service spells it. */
export const EMissionCritieriaType = members('LoginOnPlatformType', 'BuyFromLoyaltyShop', 'PerformDeposit')
export type EMissionCritieriaType = keyof typeof EMissionCritieriaType
