import type { AppParamList } from '@/core/screens/AppStack'
import type { EUserNotificationType } from '@/store/enums'
import type { UserNotification } from '@/store/operations/notifications'

type Route = keyof AppParamList
type Target = { name: Route; params?: object; /** Takes the place of the screen in front. */ isReplacement?: true }

type Circumstances = {
  isBalanceLimitBlockingPlay: boolean
  clubPage?: { urlIdentifier?: string | null; context?: string | null } | null
}

/** Kinds that always lead to the same screen. */
const screens: { readonly [Template in EUserNotificationType]?: Route } = {
  ClaimablePromotionAwarded: 'DepositMethodSelection',
  FinancialVerificationApproved: 'DepositMethodSelection',
  UserVerificationNeeded: 'VerificationsOverview',
  FinancialVerificationRequired: 'VerificationsOverview',
  FinancialVerificationDeclined: 'FinancialVerification',
  IdentityDocumentDeclined: 'IdentityVerification',
  UserIdentityVerificationNeeded: 'IdentityVerification',
  DomicileDocumentDeclined: 'AddressVerification',
  BankAccountDocumentDeclined: 'BankAccountSelection',
  PaymentCredentialDocumentDeclined: 'PaymentCredentials',
  YearlyPasswordChangeReminder: 'Password',
  FreeSpinsReadyToBeClaimed: 'FreeSpinsOverview',
  VoucherAwarded: 'Vouchers',
  DepositBonusAwarded: 'DepositBonusSelection',
  PlaythroughBonusAwarded: 'PlaythroughBonusOverview',
  QueuedPlaythroughBonusAutoActivated: 'PlaythroughBonusOverview',
  QueuedPlaythroughBonusExpired: 'PlaythroughBonusOverview',
  BoosterPackMissionEnrolled: 'MissionsOverview',
  BoosterPackMissionTierReached: 'MissionsOverview',
  BoosterPackMissionOrdinalTierReached: 'MissionsOverview',
  BoosterPackAwarded: 'BoosterPacksOverview',
  AutomaticWithdrawalInitFailed: 'WithdrawalMethodSelection',
  ActionBundleAwarded: 'PromotionBundleOverview',
  RegistrationActionBundleAwarded: 'PromotionBundleOverview',
  AddictionCategoryChanged: 'ResponsibleGamingOverview',
  ContinuedAddictionRiskDetected: 'PlayingBreak',
  NetLossThresholdExceeded: 'PlayingBreak',
  VoluntaryPgsiTest: 'ResponsibleGamingOverview',
  KSANetDepositLimitApproved: 'NetDepositLimit',
  KSANetDepositLimitDeclined: 'NetDepositLimit',
  FenrookTournamentTicketAwarded: 'TournamentsOverview',
  VaultTokensAwarded: 'Vault',
}

const limitScreens: Partial<Record<string, Route>> = {
  BalanceLimit: 'BalanceLimits',
  DepositLimit: 'DepositLimits',
  LoginSessionLimit: 'SessionLimits',
  NetDepositLimit: 'NetDepositLimit',
}

/** The list of finished boosts or cashbacks. */
const FINISHED = { view: 'wins' }

/** Where a notification leads; nothing when it only informs. */
export function getNotificationTarget(
  notification: UserNotification,
  { isBalanceLimitBlockingPlay, clubPage }: Circumstances,
): Target | undefined {
  const to = (name: Route | undefined, params?: object) => name && { name, params }
  const toSports = (view: string) => to('SportPromotionsOverview', { view })

  switch (notification.templateName) {
    case 'BoostAwarded':
      return notification.templateArgumentsV2?.contentType === 'Sports' ? toSports('SportBoosts') : to('BoostsOverview')
    case 'CashbackAwarded':
      return notification.templateArgumentsV2?.contentType === 'Sports'
        ? toSports('SportCashbacks')
        : to('CashbackOverview')
    case 'BoostPaidOut':
    case 'BoostPaidOutWithReward':
      return notification.templateArgumentsV2?.contentType === 'Sports'
        ? toSports('SportBoosts')
        : to('BoostsOverview', FINISHED)
    case 'CashbackPaidOut':
    case 'CashbackPaidOutWithReward':
      return to('CashbackOverview', FINISHED)
    case 'SportsBonusAwarded':
    case 'SportsBonusReadyToBeClaimed': {
      const { sportBonusType } = notification.templateArgumentsV2 ?? {}
      return toSports(sportBonusType === 'Deposit' || sportBonusType === 'FirstDeposit' ? 'DepositBonuses' : 'FreeBets')
    }
    case 'SportsBoostedAccountAwarded':
    case 'SportsBoostedAccountReadyToBeClaimed':
      return toSports('BoostedAccounts')
    case 'FreeSpinsAwarded': {
      const { gameUrl: gameUrlName, gameStudioUrl: studioUrlName } = notification.templateArgumentsV2 ?? {}
      // Those for several games name none.
      return gameUrlName && studioUrlName ? to('PlayGame', { gameUrlName, studioUrlName }) : to('FreeSpinsOverview')
    }
    case 'LoyaltyShopItemPurchaseKeyAwarded':
    case 'LoyaltyPointsAwarded': {
      const { urlIdentifier, context } = clubPage ?? {}
      if (!urlIdentifier) return undefined
      return { name: 'Root', params: { urlIdentifier, ...(context && { context }) }, isReplacement: true }
    }
    case 'UserLimitUpdateRequestUpdateApproved':
    case 'UserLimitUpdateRequestCancelApproved':
    case 'UserLimitUpdateRequestUpdateDeclined':
    case 'UserLimitUpdateRequestCancelDeclined':
    case 'UserLimitSetToDefault':
    case 'MaxLimitSet':
    case 'MaxLimitExpired':
      return to(limitScreens[notification.templateArgumentsV2?.type ?? ''])
    case 'BalanceLimitReached':
      return to(isBalanceLimitBlockingPlay ? 'WithdrawalMethodSelection' : 'BalanceLimits')
    default:
      return to(screens[notification.templateName])
  }
}
