import {
  notificationIconsBundleAwarded,
  notificationIconsGamingSpin,
  notificationIconsGamingTournament,
  notificationIconsImportant,
  notificationIconsInformation,
  notificationIconsJackpot,
  notificationIconsPromo,
  notificationIconsPurchasedItem,
  notificationIconsSportBonuses,
  notificationIconsSuperBoost,
  notificationIconsVoucher,
} from '@/common/assets'
import type { EUserNotificationType } from '@/store/enums'
import type { UserNotification } from '@/store/operations/notifications'

type Pictures = Record<EUserNotificationType, number>

/** Kinds that invite to play, such as news of a promotion. They wait while promotions are closed to the player. */
const offers = {
  BoostAwarded: notificationIconsSuperBoost,
  BoostPaidOut: notificationIconsSuperBoost,
  BoostPaidOutWithReward: notificationIconsSuperBoost,
  BoosterPackMissionEnrolled: notificationIconsSuperBoost,
  BoosterPackMissionTierReached: notificationIconsSuperBoost,
  BoosterPackMissionOrdinalTierReached: notificationIconsSuperBoost,
  BoosterPackAwarded: notificationIconsSuperBoost,
  FreeSpinsAwarded: notificationIconsGamingSpin,
  FreeSpinsReadyToBeClaimed: notificationIconsGamingSpin,
  FenrookTournamentTicketAwarded: notificationIconsGamingTournament,
  VoucherAwarded: notificationIconsVoucher,
  LoyaltyShopItemPurchaseKeyAwarded: notificationIconsPurchasedItem,
  LoyaltyPointsAwarded: notificationIconsPurchasedItem,
  VaultTokensAwarded: notificationIconsPurchasedItem,
  DepositBonusAwarded: notificationIconsBundleAwarded,
  PlaythroughBonusAwarded: notificationIconsBundleAwarded,
  ActionBundleAwarded: notificationIconsBundleAwarded,
  RegistrationActionBundleAwarded: notificationIconsBundleAwarded,
  QueuedPlaythroughBonusAutoActivated: notificationIconsBundleAwarded,
  QueuedPlaythroughBonusExpired: notificationIconsBundleAwarded,
  SportsBonusAwarded: notificationIconsSportBonuses,
  SportsBonusReadyToBeClaimed: notificationIconsSportBonuses,
  SportsBoostedAccountAwarded: notificationIconsSportBonuses,
  SportsBoostedAccountReadyToBeClaimed: notificationIconsSportBonuses,
  AvailablePromotionAwarded: notificationIconsPromo,
  ClaimablePromotionAwarded: notificationIconsPromo,
  CashbackAwarded: notificationIconsPromo,
  CashbackPaidOut: notificationIconsPromo,
  CashbackPaidOutWithReward: notificationIconsPromo,
  RiskFreeBetAwarded: notificationIconsInformation,
  ActionTriggerTriggered: notificationIconsInformation,
} satisfies Partial<Pictures>

/** All others. A new kind belongs in one of the two. */
const news = {
  FenrookTournamentPrizeAwarded: notificationIconsGamingTournament,
  MultiplierTournamentPrizeAwarded: notificationIconsGamingTournament,
  WonOperatorJackpot: notificationIconsJackpot,
  UserIdentityVerificationNeeded: notificationIconsImportant,
  FinancialVerificationDeclined: notificationIconsImportant,
  NetLossThresholdExceeded: notificationIconsImportant,
  UserLimitUpdateRequestUpdateDeclined: notificationIconsImportant,
  UserLimitUpdateRequestCancelDeclined: notificationIconsImportant,
  KSANetDepositLimitDeclined: notificationIconsImportant,
  IdentityDocumentDeclined: notificationIconsImportant,
  DomicileDocumentDeclined: notificationIconsImportant,
  BankAccountDocumentDeclined: notificationIconsImportant,
  PaymentCredentialDocumentDeclined: notificationIconsImportant,
  AutomaticWithdrawalInitFailed: notificationIconsImportant,
  ContinuedAddictionRiskDetected: notificationIconsImportant,
  BalanceLimitReached: notificationIconsImportant,
  Unknown: notificationIconsImportant,
  FinancialVerificationApproved: notificationIconsInformation,
  UserLimitUpdateRequestUpdateApproved: notificationIconsInformation,
  UserLimitUpdateRequestCancelApproved: notificationIconsInformation,
  UserLimitSetToDefault: notificationIconsInformation,
  KSANetDepositLimitApproved: notificationIconsInformation,
  FinancialVerificationAwaitingApproval: notificationIconsInformation,
  FinancialVerificationExternallyProcessedAwaitingApproval: notificationIconsInformation,
  UserVerificationNeeded: notificationIconsInformation,
  UserRegistrationCompleted: notificationIconsInformation,
  RegulatoryChanges1June2019: notificationIconsInformation,
  YearlyPasswordChangeReminder: notificationIconsInformation,
  FinancialVerificationRequired: notificationIconsInformation,
  AddictionCategoryChanged: notificationIconsInformation,
  MaxLimitSet: notificationIconsInformation,
  MaxLimitExpired: notificationIconsInformation,
  VoluntaryPgsiTest: notificationIconsInformation,
} satisfies Partial<Pictures>

const pictures: Pictures = { ...offers, ...news }

export const isOffer = ({ templateName }: UserNotification) => templateName in offers

/** The drawing of a notification's subject. */
export const useNotificationImage = (templateName: EUserNotificationType): number | undefined => pictures[templateName]
