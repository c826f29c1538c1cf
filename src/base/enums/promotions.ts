/*
 * Names what promotions are made of: their sources, kinds, statuses and the reasons that bar a
 * player from them. As with the payment lists, the strings are written once in a `members` call
 * and the type of the same name is read from the result. Boosts, cashbacks, free spins, vouchers
 * and sports bonuses each have a status list of their own, because their life cycles differ in a
 * few steps. A status should therefore be checked against the list of its own promotion kind, even
 * where the words are the same.
 */
import { members } from './members'

/**
 * `TournamentPayout` is also a member of ETxType, but `OperatorJackpotPayout` is
 * `OperatorJackpotCredit` there, so a source cannot be turned into a transaction type by name.
 */
export const EPromotionSource = members(
  'ActionTrigger',
  'Agent',
  'Challenge',
  'System',
  'ProcessActionScript',
  'BoostReward',
  'ActionBundle',
  'LoyaltyShop',
  'LoyaltyRankUpReward',
  'BoostPayout',
  'TournamentPayout',
  'BoosterPackReward',
  'SplashSettlement',
  'OperatorJackpotPayout',
  'PromotionalCalendarPrize',
  'GameProvider',
  'CashbackPayout',
)
export type EPromotionSource = keyof typeof EPromotionSource

export const EPromotionPreferenceType = members(
  'Unknown',
  'LoyaltyOptIn',
  'OperatorJackpotOptIn',
  'MoneyVaultOptIn',
  'SplashOptIn',
)
export type EPromotionPreferenceType = keyof typeof EPromotionPreferenceType

/** Wordings and pictures that the back end configures per tenant. */
export const EPromotionConfigurationType = members(
  'OperatorJackpot',
  'Boost',
  'BoostEmoji',
  'LoyaltyProgram',
  'LoyaltyRank',
  'LoyaltyShop',
  'LoyaltySpendablePoint',
  'LoyaltySpendablePoints',
  'LoyaltyStatusPoint',
  'LoyaltyStatusPoints',
  'LoyaltyCurrencyImage',
  'BoostsName',
  'BoostName',
  'FreeSpins',
  'FreeSpin',
  'FreeSpinsTypeFreeChips',
  'FreeSpinsTypeBonusRounds',
  'ActionBundles',
  'ActionBundle',
  'MoneyVaultTokens',
  'MoneyVaultToken',
  'BoosterPacksName',
  'BoosterPackName',
  'MissionsName',
  'MissionName',
  'SportsBoostedAccountName',
  'SportsBoostedAccountsName',
  'SplashQuizName',
  'FreeBetsName',
  'RiskFreeBetsName',
  'FreeBetName',
  'RiskFreeBetName',
  'CashbacksName',
  'CashbackName',
  'BoostDefaultThumbnailImage',
  'FreeSpinsDefaultThumbnailImage',
  'MultiplierTournamentDefaultThumbnailImage',
  'FenrookTournamentDefaultThumbnailImage',
  'CashbackDefaultThumbnailImage',
  'Cashback',
  'CashbackEmoji',
)
/**
 * Singular and plural are separate entries, such as `FreeSpin` and `FreeSpins`, so a text has to
 * choose by count. Not every entry ends the same way: `Boost`, `BoostName` and `BoostsName` are
 * three different keys.
 */
export type EPromotionConfigurationType = keyof typeof EPromotionConfigurationType

/**
 * Has `Unknown` but no `None`, so a player who is allowed has no value in this list. The play
 * restrictions in EReasonNotAllowedToPlay are finer; here `NotAllowedToPlay` is one single reason.
 */
export const EReasonNotAllowedToReceivePromotions = members(
  'AgeRestriction',
  'HasPendingWithdrawal',
  'HasRecentSpecialDepositLimitIncrease',
  'HighRiskPlayer',
  'NotAllowedToPlay',
  'PromotionBlacklisted',
  'Unknown',
)
export type EReasonNotAllowedToReceivePromotions = keyof typeof EReasonNotAllowedToReceivePromotions

export const EIndividualOptInItemType = members('boost')
export type EIndividualOptInItemType = keyof typeof EIndividualOptInItemType

/**
 * Whole words, unlike SortOrder of the tournaments with its `asc` and `desc`; neither type is
 * assignable to the other.
 */
export const ESortOrder = members('ascending', 'descending')
export type ESortOrder = keyof typeof ESortOrder

/** From the lowest rank to the highest. */
export const ELoyaltyRank = members('Standard', 'Bronze', 'Silver', 'Gold', 'Platinum', 'Diamond', 'VIP')
/**
 * The type is a plain union of strings and carries no ranking. Comparing two ranks with `<` would
 * go by the alphabet and put `Gold` below `Silver` but `Diamond` below both, so a comparison needs
 * their positions in the list.
 */
export type ELoyaltyRank = keyof typeof ELoyaltyRank

export const ELoyaltyShopItemClaimSourceType = members('PromotionalCalendar')
export type ELoyaltyShopItemClaimSourceType = keyof typeof ELoyaltyShopItemClaimSourceType

export const EMaxPayoutType = members('FixedAmount', 'Multiplier')
export type EMaxPayoutType = keyof typeof EMaxPayoutType

export const EBoostType = members('SelfActivated')
export type EBoostType = keyof typeof EBoostType

/**
 * These four names all occur in ECashbackStatus as well, which adds `AwaitingWin`. A switch
 * written for boosts therefore does not cover a cashback.
 */
export const EBoostStatus = members('Active', 'Finished', 'Scheduled', 'Unclaimed')
export type EBoostStatus = keyof typeof EBoostStatus

/** Why a player cannot take part in a boost. */
export const ECannotParticipateReason = members('BelowMinimumLoyaltyRank', 'None')
/**
 * `None` means that nothing stands in the way. It is a non-empty string and so truthy: `if
 * (reason)` would also treat a player who may take part as barred.
 */
export type ECannotParticipateReason = keyof typeof ECannotParticipateReason

export const EBoosterPackRenderMode = members('RiveWithDataBinding')
export type EBoosterPackRenderMode = keyof typeof EBoosterPackRenderMode

/**
 * A bonus can end in several ways that are kept apart: `Completed`, `Depleted`, `Expired`,
 * `Refused` and `Revoked`. Code that asks whether one is over has to name each of them.
 */
export const EPlaythroughBonusStatus = members(
  'Activated',
  'Available',
  'Completed',
  'Depleted',
  'Expired',
  'Queued',
  'Refused',
  'Revoked',
  'Unknown',
)
export type EPlaythroughBonusStatus = keyof typeof EPlaythroughBonusStatus

/**
 * Two of these have a wording in EPromotionConfigurationType, but the key is not a plain prefix:
 * `FreeChips` gives `FreeSpinsTypeFreeChips`, whereas `FreeSpinsBonusRounds` goes with
 * `FreeSpinsTypeBonusRounds`.
 */
export const EFreeSpinsType = members(
  'CountdownFreeSpins',
  'FlexibleFreeSpins',
  'FreeChips',
  'FreeSpins',
  'FreeSpinsBonusRounds',
)
export type EFreeSpinsType = keyof typeof EFreeSpinsType

export const EFreeSpinsStatus = members('AwardAttempted', 'Awarded', 'ReadyToBeClaimed')
export type EFreeSpinsStatus = keyof typeof EFreeSpinsStatus

export const ECashbackStatus = members('Active', 'AwaitingWin', 'Finished', 'Scheduled', 'Unclaimed')
export type ECashbackStatus = keyof typeof ECashbackStatus

/**
 * `LoyaltySpendablePoints` is spelled as in EPromotionConfigurationType, where the same key stands
 * for a configured wording.
 */
export const ECashbackPayoutType = members('Cash', 'Voucher', 'Bonus', 'LoyaltySpendablePoints')
export type ECashbackPayoutType = keyof typeof ECashbackPayoutType

/**
 * `RevokedAndReawarded` is separate from `Revoked`, so a test for `Revoked` alone misses vouchers
 * that were replaced.
 */
export const EVoucherStatus = members('Available', 'Used', 'NotOrdered', 'Revoked', 'RevokedAndReawarded', 'Expired')
export type EVoucherStatus = keyof typeof EVoucherStatus

export const ESportsBonusType = members('Deposit', 'FirstDeposit', 'FreeBet', 'RiskFreeBet', 'Cashback')
export type ESportsBonusType = keyof typeof ESportsBonusType

export const ESportsBonusStatus = members('Active', 'DeferredAward', 'Pending', 'ReadyToBeClaimed', 'Waiting')
export type ESportsBonusStatus = keyof typeof ESportsBonusStatus

/**
 * Shares `AwardAttempted`, `Awarded` and `ReadyToBeClaimed` with EFreeSpinsStatus and adds
 * `AwardFailed` and `Used`. An attempted award is not yet an awarded one.
 */
export const ESportsBoostedAccountStatus = members(
  'AwardAttempted',
  'Awarded',
  'AwardFailed',
  'ReadyToBeClaimed',
  'Used',
)
export type ESportsBoostedAccountStatus = keyof typeof ESportsBoostedAccountStatus

export const EActionBundleType = members('Registration')
export type EActionBundleType = keyof typeof EActionBundleType

export const EActionBundleStatus = members('Unclaimed')
export type EActionBundleStatus = keyof typeof EActionBundleStatus

/** What an action of a bundle awards or sends. */
export const EActionSubType = members(
  'AwardAvailablePromotion',
  'AwardClaimablePromotion',
  'AwardFreeSpins',
  'AwardClaimableSportBonus',
  'SendPlainCampaignMail',
  'AwardContestQuestionEntry',
  'AwardFreeCash',
  'AwardLoyaltyPoints',
  'AwardVoucher',
  'AwardVaultTokens',
  'AwardBoost',
  'TrustpilotReviewEmail',
  'AwardPlaythroughBonus',
  'AwardDepositBonus',
  'AwardBoosterPack',
  'AwardBoosterPackMission',
  'AwardLoyaltyShopItemPurchaseKey',
  'AwardActionBundle',
  'AwardClaimableSportsBoostedAccount',
  'AwardFenrookTournamentTicket',
  'AwardCashback',
  'AwardFenrookHighRtpSpins',
)
export type EActionSubType = keyof typeof EActionSubType

export const EActionTriggerType = members(
  'Registration',
  'RegistrationWithRestrictions',
  'UserBirthday',
  'AppLoginReward',
  'FirstTimeDeposit',
)
export type EActionTriggerType = keyof typeof EActionTriggerType

/** What a campaign action hands out. */
export const ChildActionType = members(
  'AvailablePromotion',
  'ClaimablePromotion',
  'PlainCampaignMail',
  'FreeSpins',
  'SportBonus',
  'ContestQuestionEntry',
  'FreeCash',
  'Voucher',
  'LoyaltyPoints',
  'VaultTokens',
  'SportsBoostedAccount',
)
/**
 * Cutting "Award" off an EActionSubType does not always give a member of this list:
 * `AwardFreeCash` becomes `FreeCash`, but `AwardClaimableSportBonus` corresponds to `SportBonus`
 * and `SendPlainCampaignMail` to `PlainCampaignMail`. A mapping between the two has to be
 * explicit.
 */
export type ChildActionType = keyof typeof ChildActionType

export const ESplashGameType = members('Quiz')
export type ESplashGameType = keyof typeof ESplashGameType

export const ESplashBadRequestType = members(
  'NoDepositMade',
  'NotAllowedSportPromotions',
  'NotAllowedGamePromotions',
  'UserNotFound',
  'UserNotOptedIn',
  'NoBetPlaced',
)
export type ESplashBadRequestType = keyof typeof ESplashBadRequestType

export const EVaultSkin = members('Default')
export type EVaultSkin = keyof typeof EVaultSkin
