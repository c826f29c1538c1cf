import { members } from './members'

export const EUserNotificationType = members(
  'Unknown',
  'AvailablePromotionAwarded',
  'ClaimablePromotionAwarded',
  'RiskFreeBetAwarded',
  'UserVerificationNeeded',
  'IdentityDocumentDeclined',
  'DomicileDocumentDeclined',
  'BankAccountDocumentDeclined',
  'SportsBonusAwarded',
  'SportsBonusReadyToBeClaimed',
  'FreeSpinsAwarded',
  'FreeSpinsReadyToBeClaimed',
  'UserRegistrationCompleted',
  'RegulatoryChanges1June2019',
  'YearlyPasswordChangeReminder',
  'WonOperatorJackpot',
  'FinancialVerificationRequired',
  'AddictionCategoryChanged',
  'NetLossThresholdExceeded',
  'UserLimitUpdateRequestUpdateApproved',
  'UserLimitUpdateRequestCancelApproved',
  'UserLimitUpdateRequestUpdateDeclined',
  'UserLimitUpdateRequestCancelDeclined',
  'UserLimitSetToDefault',
  'MaxLimitSet',
  'MaxLimitExpired',
  'ActionTriggerTriggered',
  'VoluntaryPgsiTest',
  'BoostAwarded',
  'BoostPaidOut',
  'BoostPaidOutWithReward',
  'VoucherAwarded',
  'UserIdentityVerificationNeeded',
  'FenrookTournamentPrizeAwarded',
  'MultiplierTournamentPrizeAwarded',
  'BoosterPackMissionEnrolled',
  'BoosterPackMissionTierReached',
  'FinancialVerificationDeclined',
  'FinancialVerificationApproved',
  'FinancialVerificationAwaitingApproval',
  'FinancialVerificationExternallyProcessedAwaitingApproval',
  'LoyaltyShopItemPurchaseKeyAwarded',
  'LoyaltyPointsAwarded',
  'KSANetDepositLimitApproved',
  'KSANetDepositLimitDeclined',
  'ActionBundleAwarded',
  'RegistrationActionBundleAwarded',
  'BoosterPackAwarded',
  'AutomaticWithdrawalInitFailed',
  'ContinuedAddictionRiskDetected',
  'BalanceLimitReached',
  'DepositBonusAwarded',
  'PlaythroughBonusAwarded',
  'SportsBoostedAccountAwarded',
  'SportsBoostedAccountReadyToBeClaimed',
  'BoosterPackMissionOrdinalTierReached',
  'QueuedPlaythroughBonusAutoActivated',
  'QueuedPlaythroughBonusExpired',
  'PaymentCredentialDocumentDeclined',
  'FenrookTournamentTicketAwarded',
  'CashbackAwarded',
  'CashbackPaidOut',
  'CashbackPaidOutWithReward',
  'VaultTokensAwarded',
)
export type EUserNotificationType = keyof typeof EUserNotificationType

export const EUserNotificationStyle = members('Popup', 'Toast')
export type EUserNotificationStyle = keyof typeof EUserNotificationStyle

export const ENotificationUserLimitPeriod = members('None', 'Daily', 'Weekly', 'Monthly')
export type ENotificationUserLimitPeriod = keyof typeof ENotificationUserLimitPeriod

export const ENotificationPreferenceName = members('AllSms', 'BonusMail', 'NewsLetterMail', 'Unknown')
export type ENotificationPreferenceName = keyof typeof ENotificationPreferenceName

export const EUnsubscribeFromNotificationResult = members('UnknownError', 'WrongCodeError', 'WrongEmailError')
export type EUnsubscribeFromNotificationResult = keyof typeof EUnsubscribeFromNotificationResult
