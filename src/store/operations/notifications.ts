import type {
  EBoosterPackRenderMode,
  EBoostType,
  ECashbackPayoutType,
  EContentType,
  EFreeSpinsType,
  ENotificationUserLimitPeriod,
  EOperatorJackpotType,
  EPaymentCredentialType,
  ESportsBonusType,
  EUserLimitV2Type,
  EUserNotificationStyle,
  EUserNotificationType,
} from '@/base/enums'
import { paged, write } from '@/store/operation'
import type { MediaReference, PagingDetails, Translation, UnixSeconds } from '@/store/records/common'

export type GetNotificationsV3Params = {
  /** False: unread only; absent: all. */
  isRead?: boolean
  /** 0 asks for the paging block alone. */
  pageSize?: number
  notificationStyles?: EUserNotificationStyle[]
  pageNumber?: number
}

export type UserNotificationsPage = {
  /** Left out where only the paging block was asked for. */
  notifications?: UserNotification[]
  paging?: PagingDetails
}

/** The template decides which arguments a notification has. */
export type UserNotification = {
  [Template in EUserNotificationType]: {
    notificationId: string
    templateName: Template
    templateArgumentsV2?: Template extends keyof TemplateArguments
      ? Partial<TemplateArguments[Template]>
      : Record<string, unknown>
    isRead: boolean
    timestamp: UnixSeconds
    /** Absent: shown in the list only. */
    notificationStyle?: EUserNotificationStyle
    renderAsLiquidGlass?: boolean
  }
}[EUserNotificationType]

/** Arguments of the templates whose texts need more than plain values. Amounts in euro. */
type TemplateArguments = {
  BoostAwarded: Omit<BoostArguments, 'amount' | 'rewardActionName'> & {
    startDate: UnixSeconds
    expiryDate: UnixSeconds
    /** In milliseconds. */
    duration: number
  }
  BoostPaidOut: BoostArguments
  BoostPaidOutWithReward: BoostArguments
  CashbackAwarded: CashbackArguments & {
    /** In milliseconds. */
    duration: number
    startDate: UnixSeconds
    expiryDate: UnixSeconds
    contentType: EContentType
  }
  CashbackPaidOut: CashbackPayoutArguments
  CashbackPaidOutWithReward: CashbackPayoutArguments
  FreeSpinsAwarded: FreeSpinsArguments & { gameUrl: string; gameStudioUrl: string }
  FreeSpinsReadyToBeClaimed: FreeSpinsArguments
  VoucherAwarded?: { amount: number; code: string; expirationDate: UnixSeconds }
  WonOperatorJackpot?: {
    amount: number
    type: EOperatorJackpotType
    jackpotTranslatableName?: Translation[]
    configId: number
  }
  UserLimitUpdateRequestUpdateApproved: LimitArguments
  UserLimitUpdateRequestCancelApproved: LimitArguments
  UserLimitUpdateRequestUpdateDeclined: LimitArguments
  UserLimitUpdateRequestCancelDeclined: LimitArguments
  UserLimitSetToDefault: LimitArguments
  MaxLimitSet: LimitArguments
  MaxLimitExpired: LimitArguments
  KSANetDepositLimitApproved: Omit<LimitArguments, 'type'>
  KSANetDepositLimitDeclined: Omit<LimitArguments, 'type'>
  FenrookTournamentPrizeAwarded: TournamentPrizeArguments & { nonMonetaryPrize: string | null }
  MultiplierTournamentPrizeAwarded: TournamentPrizeArguments & { inKindPrize: Translation[] }
  LoyaltyShopItemPurchaseKeyAwarded?: { itemTitle: string; expiryDate: UnixSeconds }
  LoyaltyPointsAwarded?: { spendablePoints: number; statusPoints: number }
  /** A number of tokens. */
  VaultTokensAwarded?: { amount: number }
  FinancialVerificationApproved?: { netDepositLimitValue: number }
  FinancialVerificationDeclined?: { declineReason: string }
  BoosterPackMissionEnrolled: MissionArguments
  BoosterPackMissionTierReached: MissionArguments
  BoosterPackMissionOrdinalTierReached?: {
    missionNameTranslations?: Translation[]
    ordinalExpiryDate: UnixSeconds
    autoClaimReward: boolean
  }
  BoosterPackAwarded?: {
    boosterPackNameTranslations?: Translation[]
    boosterPackName: string
    boosterPackUserStateId: number
    expiryDate: UnixSeconds
    claimable: boolean
    renderMode: EBoosterPackRenderMode
    riveAnimations?: { imageItems?: MediaReference[] }
  }
  /** A whole percentage: 10 means 10 %. */
  DepositBonusAwarded?: { name: string; percentage: number; expiryDate: UnixSeconds; limit: number }
  PlaythroughBonusAwarded?: { name: string; playthrough: number; expiryDate: UnixSeconds; amount: number }
  ActionBundleAwarded: ActionBundleArguments
  RegistrationActionBundleAwarded: ActionBundleArguments
  SportsBonusAwarded?: { sportBonusType: ESportsBonusType; expirationDate: UnixSeconds }
  SportsBonusReadyToBeClaimed?: { sportBonusType: ESportsBonusType; expirationDate: UnixSeconds }
  SportsBoostedAccountAwarded?: { expirationDate: UnixSeconds }
  SportsBoostedAccountReadyToBeClaimed?: { expirationDate: UnixSeconds }
  PaymentCredentialDocumentDeclined?: { credentialType: EPaymentCredentialType; reason: string }
}

type BoostArguments = {
  type: EBoostType
  boostTranslatableName?: Translation[]
  /** Serves when there is no translated name. */
  boostName: string
  amount: number
  /** The part above 1: 0.5 means times 1.5. */
  multiplierValue: number
  rewardActionName: string
  contentType: EContentType
}

type CashbackArguments = {
  type: string
  cashbackTranslatableName?: Translation[]
  /** A whole percentage: 10 means 10 %. */
  cashbackPercentage: number
}

type CashbackPayoutArguments = CashbackArguments & {
  /** Loyalty points when paid out as such. */
  amount: number
  payoutType: ECashbackPayoutType
  rewardActionNameTranslations?: Translation[]
  rewardActionName: string
}

type FreeSpinsArguments = {
  freeSpinsType: EFreeSpinsType
  stakePerSpin: number
  totalValue: number
  expirationDate: UnixSeconds
}

type LimitArguments = { type: EUserLimitV2Type; period: ENotificationUserLimitPeriod; value: number }

type TournamentPrizeArguments = { tournamentName: string; tournamentRank: number; winAmountWithdrawable: number }

type MissionArguments = {
  missionNameTranslations?: Translation[]
  expiryDate: UnixSeconds
  autoEnroll: boolean
  lastTierReached: boolean
  autoClaimReward: boolean
}

type ActionBundleArguments = {
  name?: Translation[]
  /** In seconds. */
  duration: number
  expirationDate: UnixSeconds
}

export const notifications = {
  GetNotificationsV3: paged('/notifications/v3', 'pageNumber')
    .query<GetNotificationsV3Params>()
    .answer<UserNotificationsPage>(),
  /** The body is the bare list of notification ids. */
  MarkNotificationsAsRead: write('PUT', '/notifications/mark-as-read').body<string[]>(),
  MarkAllNotificationsAsRead: write('PUT', '/notifications/mark-all-as-read').body<{ lastNotificationId: string }>(),
}
