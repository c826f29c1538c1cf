import { randomUUID } from 'node:crypto'
import type { UserNotification } from '@/store/operations/notifications'
import type { Translation } from '@/store/records/common'
import { EUserNotificationType } from '../src/base/enums'
import { createVouchers } from './promotions/vouchers'

type NotificationOf<Template extends EUserNotificationType> = Extract<UserNotification, { templateName: Template }>
type ArgumentsOf<Template extends EUserNotificationType> = NotificationOf<Template>['templateArgumentsV2']

const HOUR = 3600
const DAY = 24 * HOUR
const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds

const texts = (EN: string, NL = EN): Translation[] => [
  { language: 'EN', content: EN },
  { language: 'NL', content: NL },
]

/** A new unread notification; put it first into a player's list. */
export function createNotification<Template extends EUserNotificationType>(
  templateName: Template,
  templateArgumentsV2?: ArgumentsOf<Template>,
  more?: Partial<Pick<UserNotification, 'isRead' | 'timestamp' | 'notificationStyle' | 'renderAsLiquidGlass'>>,
) {
  return {
    notificationId: randomUUID(),
    templateName,
    templateArgumentsV2,
    isRead: false,
    timestamp: inSeconds(0),
    ...more,
  } as NotificationOf<Template>
}

const createMission = () => ({
  missionNameTranslations: texts('Lantern trail', 'Lantaarnpad'),
  expiryDate: inSeconds(3 * DAY),
})
const createBundle = () => ({
  name: texts('Weekend treat', 'Weekendverrassing'),
  duration: 2 * DAY,
  expirationDate: inSeconds(2 * DAY),
  maximumClaimableActions: 1,
})
function createVoucher() {
  const { amount, code, expiresOn } = createVouchers()[0]!
  return { amount, code, expirationDate: expiresOn }
}
const createFreeSpins = () =>
  ({ freeSpinsType: 'FreeSpins', stakePerSpin: 0.2, totalValue: 4, expirationDate: inSeconds(7 * DAY) }) as const
const boost = {
  type: 'SelfActivated',
  boostTranslatableName: texts('Moon Boost'),
  multiplierValue: 0.25,
  contentType: 'Games',
} as const
const cashback = {
  type: 'SelfActivated',
  cashbackTranslatableName: texts('Sunday cashback', 'Zondagse cashback'),
  cashbackPercentage: 10,
} as const
const sportsBonus = { sportBonusType: 'FreeBet', bonusCampaignName: 'Penalty night' } as const
const depositLimit = { type: 'DepositLimit', period: 'Weekly', value: 150 } as const

/** What the back end tells with each kind of notification; kinds that are missing here come without arguments. */
const createArguments = (): { [Template in EUserNotificationType]?: ArgumentsOf<Template> } => ({
  BoostAwarded: { ...boost, startDate: inSeconds(0), expiryDate: inSeconds(7 * DAY), duration: DAY * 1000 },
  BoostPaidOut: { ...boost, amount: 12.5 },
  BoostPaidOutWithReward: { ...boost, amount: 12.5, rewardActionName: '10 free spins' },
  CashbackAwarded: {
    ...cashback,
    duration: DAY * 1000,
    startDate: inSeconds(0),
    expiryDate: inSeconds(7 * DAY),
    contentType: 'Games',
  },
  CashbackPaidOut: { ...cashback, amount: 6.4, payoutType: 'Cash' },
  CashbackPaidOutWithReward: {
    ...cashback,
    amount: 250,
    payoutType: 'LoyaltySpendablePoints',
    rewardActionNameTranslations: texts('a voucher', 'een voucher'),
  },
  FreeSpinsAwarded: { ...createFreeSpins(), gameUrl: 'dragon-lantern', gameStudioUrl: 'northlight' },
  FreeSpinsReadyToBeClaimed: createFreeSpins(),
  VoucherAwarded: createVoucher(),
  WonOperatorJackpot: {
    amount: 1250.5,
    type: 'timeDrop',
    jackpotTranslatableName: texts('Lantern Jackpot', 'Lantaarnjackpot'),
    configId: 1,
  },
  UserLimitUpdateRequestUpdateApproved: depositLimit,
  UserLimitUpdateRequestCancelApproved: depositLimit,
  UserLimitUpdateRequestUpdateDeclined: depositLimit,
  UserLimitUpdateRequestCancelDeclined: depositLimit,
  UserLimitSetToDefault: { type: 'LoginSessionLimit', period: 'Daily', value: 4 * HOUR },
  MaxLimitSet: depositLimit,
  MaxLimitExpired: depositLimit,
  KSANetDepositLimitApproved: { period: 'Monthly', value: 700 },
  KSANetDepositLimitDeclined: { period: 'Monthly', value: 1400 },
  FenrookTournamentPrizeAwarded: {
    tournamentName: 'Stadium Sprint',
    tournamentRank: 12,
    winAmountWithdrawable: 5,
    nonMonetaryPrize: null,
  },
  MultiplierTournamentPrizeAwarded: {
    tournamentName: 'Friday Lights',
    tournamentRank: 7,
    winAmountWithdrawable: 25,
    inKindPrize: [],
  },
  LoyaltyShopItemPurchaseKeyAwarded: { itemTitle: 'the travel mug', expiryDate: inSeconds(14 * DAY) },
  LoyaltyPointsAwarded: { spendablePoints: 120, statusPoints: 40 },
  VaultTokensAwarded: { amount: 2 },
  FinancialVerificationApproved: { netDepositLimitValue: 1500 },
  FinancialVerificationDeclined: { declineReason: 'The document is older than three months.' },
  BoosterPackMissionEnrolled: { ...createMission(), autoEnroll: true },
  BoosterPackMissionTierReached: createMission(),
  BoosterPackMissionOrdinalTierReached: {
    missionNameTranslations: texts('Lantern trail', 'Lantaarnpad'),
    autoClaimReward: true,
  },
  BoosterPackAwarded: {
    boosterPackNameTranslations: texts('Harvest pack', 'Oogstpakket'),
    expiryDate: inSeconds(5 * DAY),
  },
  DepositBonusAwarded: { name: 'Summer top-up', percentage: 50, expiryDate: inSeconds(7 * DAY), limit: 100 },
  PlaythroughBonusAwarded: { name: 'Autumn bonus', playthrough: 20, expiryDate: inSeconds(14 * DAY), amount: 15 },
  ActionBundleAwarded: createBundle(),
  RegistrationActionBundleAwarded: createBundle(),
  SportsBonusAwarded: { ...sportsBonus, expirationDate: inSeconds(7 * DAY) },
  SportsBonusReadyToBeClaimed: { ...sportsBonus, expirationDate: inSeconds(7 * DAY) },
  SportsBoostedAccountAwarded: { expirationDate: inSeconds(7 * DAY) },
  SportsBoostedAccountReadyToBeClaimed: { expirationDate: inSeconds(7 * DAY) },
  PaymentCredentialDocumentDeclined: { credentialType: 'CreditCard', reason: 'The picture is not sharp.' },
  NetLossThresholdExceeded: { playingBreakDays: 7 },
})

function createList(templates: EUserNotificationType[], unread: number): UserNotification[] {
  const given = createArguments()
  return templates.map((template, index) =>
    createNotification(template, given[template], {
      isRead: index >= unread,
      // A few come on the first day, later ones lie ever further apart.
      timestamp: inSeconds(-Math.round((0.2 + index * (5 + index)) * HOUR)),
    }),
  )
}

/** What a player has met with since the registration a month ago; the last four are still unread. */
export const createNotifications = () =>
  createList(
    [
      'VoucherAwarded',
      'BoostAwarded',
      'FreeSpinsAwarded',
      'UserLimitUpdateRequestUpdateApproved',
      'CashbackPaidOut',
      'LoyaltyPointsAwarded',
      'MultiplierTournamentPrizeAwarded',
      'BoosterPackMissionTierReached',
      'SportsBonusAwarded',
      'BoosterPackMissionEnrolled',
      'FinancialVerificationApproved',
      'FinancialVerificationAwaitingApproval',
      'VaultTokensAwarded',
      'CashbackAwarded',
      'FenrookTournamentTicketAwarded',
      'BoostPaidOut',
      'WonOperatorJackpot',
      'DepositBonusAwarded',
      'LoyaltyShopItemPurchaseKeyAwarded',
      'BoosterPackAwarded',
      'PlaythroughBonusAwarded',
      'ActionBundleAwarded',
      'DomicileDocumentDeclined',
      'UserVerificationNeeded',
      'RegistrationActionBundleAwarded',
      'UserRegistrationCompleted',
    ],
    4,
  )

/** One of every kind that the app can show. */
export const createAllNotifications = () =>
  createList(
    Object.values(EUserNotificationType).filter(template => template !== 'Unknown'),
    12,
  )
