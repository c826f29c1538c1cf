import { EPaymentCredentialType, type EUserNotificationType, isMember } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import { uncapitalize } from '@/base/format/uncapitalize'
import type { UserNotification } from '@/store/operations/notifications'
import type { NotificationContext, NotificationWords } from './notificationWords'

type Template = EUserNotificationType
type ArgumentsOf<Name extends Template> = NonNullable<
  Extract<UserNotification, { templateName: Name }>['templateArgumentsV2']
>
/** When the notification was made and read, and under which rules. */
type Circumstances = Pick<UserNotification, 'timestamp'> &
  Pick<NotificationContext, 'now' | 'regulator' | 'balanceLimitBlocksPlayFrom'>

/** Which of a template's texts to show, and what fills their placeholders. */
export type NotificationRule = {
  /** For templates with several sets of texts: the group of these sets, the one to use, and one for unknown values. */
  variant?: readonly [group: string, value: string | undefined, otherwise: string]
  /** `title` and `description` unless given. */
  title?: string
  description?: string
  values?: Readonly<Record<string, unknown>>
}

type Rule<Name extends Template> = (
  given: ArgumentsOf<Name>,
  words: NotificationWords,
  circumstances: Circumstances,
) => NotificationRule

const boost = (given: ArgumentsOf<'BoostPaidOut' | 'BoostAwarded'>, words: NotificationWords) => ({
  boostName: given.boostTranslatableName ? words.translated(given.boostTranslatableName) : given.boostName,
  boostType: capitalize(words.boostType(given.type)),
  boostTypeEmoji: words.boostEmoji(given.type),
  multiplier: (given.multiplierValue ?? 0) + 1,
  multiplierPercentage: words.percent(given.multiplierValue),
  boostFeatureName: words.name('BoostName'),
  boostsFeatureName: words.name('BoostsName'),
})

const boostPayout: Rule<'BoostPaidOut' | 'BoostPaidOutWithReward'> = (given, words) => ({
  variant: ['boostType', given.type, 'fixedTime'],
  values: { ...boost(given, words), amount: words.money(given.amount), rewardActionName: given.rewardActionName },
})

const cashback = (given: ArgumentsOf<'CashbackPaidOut' | 'CashbackAwarded'>, words: NotificationWords) => ({
  cashbackType: words.cashbackType(given.type) || words.name('CashbackName'),
  cashbackEmoji: words.cashbackEmoji(given.type),
  cashbackName: words.translated(given.cashbackTranslatableName),
  cashbackFeatureName: words.name('CashbackName'),
  cashbacksFeatureName: words.name('CashbacksName'),
  cashbackPercentage: words.percent((given.cashbackPercentage ?? 0) / 100),
})

const cashbackPayout: Rule<'CashbackPaidOut' | 'CashbackPaidOutWithReward'> = (given, words) => ({
  variant: ['payoutType', given.payoutType, 'loyaltySpendablePoints'],
  values: {
    ...cashback(given, words),
    amount:
      given.payoutType === 'LoyaltySpendablePoints'
        ? `${words.number(given.amount)} ${words.name('LoyaltySpendablePoints')}`
        : words.money(given.amount),
    rewardActionName: words.translated(given.rewardActionNameTranslations) || given.rewardActionName,
  },
})

const freeSpins: Rule<'FreeSpinsAwarded' | 'FreeSpinsReadyToBeClaimed'> = (given, words) => ({
  variant: ['freeSpinsType', given.freeSpinsType, 'freeSpins'],
  values: {
    ...given,
    stakePerSpin: words.money(given.stakePerSpin),
    totalValue: words.money(given.totalValue),
    expirationDate: words.date(given.expirationDate),
    freeSpinsName: words.name('FreeSpins'),
    freeSpinsTypeBonusRounds: words.name('FreeSpinsTypeBonusRounds'),
    freeSpinsTypeFreeChips: words.name('FreeSpinsTypeFreeChips'),
  },
})

const limit: Rule<'UserLimitSetToDefault'> = ({ type, period, value }, words) => {
  const values = {
    period: words.period(period),
    type: words.limitType(type),
    // The value of a time limit is in seconds, not in euro, so it is left out.
    value: typeof value !== 'number' || !type || type === 'LoginSessionLimit' ? '' : words.money(value),
  }
  return { description: values.period ? 'descriptionWithPeriod' : 'description', values }
}

const netDepositLimit: Rule<'KSANetDepositLimitApproved'> = ({ period, value }, words) => ({
  values: { period: words.period(period), value: typeof value === 'number' ? words.money(value) : '' },
})

/** One text for money, one for a prize of another kind, one for both. */
function getPrizeText(kind: 'NonMonetary' | 'InKind', prize: string | null | undefined, amount = 0) {
  if (!prize) return 'monetaryPrizeDescription'
  return amount > 0 ? `monetaryAnd${kind}PrizeDescription` : `${uncapitalize(kind)}PrizeDescription`
}

const mission = (given: ArgumentsOf<'BoosterPackMissionEnrolled'>, words: NotificationWords) => ({
  missionFeatureName: words.name('MissionName'),
  missionName: words.translated(given.missionNameTranslations),
  expiryDate: words.date(given.expiryDate),
})

const actionBundle: Rule<'ActionBundleAwarded'> = ({ name, duration = 0, expirationDate, ...rest }, words) => ({
  description: duration > 0 ? 'descriptionWithExpiration' : 'description',
  values: {
    ...rest,
    actionBundleName: words.name('ActionBundle'),
    name: words.translated(name),
    duration: words.duration(duration * 1000, { withSeconds: true }),
    expirationDate: words.date(expirationDate),
  },
})

const sportsBonus: Rule<'SportsBonusAwarded'> = (given, words) => ({
  values: {
    ...given,
    sportBonusType: words.sportsBonusType(given.sportBonusType),
    expirationDate: words.date(given.expirationDate),
  },
})

const boostedAccount: Rule<'SportsBoostedAccountAwarded'> = (given, words) => ({
  values: {
    ...given,
    sportsBoostedAccountName: words.name('SportsBoostedAccountName'),
    sportsBoostedAccountsName: words.name('SportsBoostedAccountsName'),
    expirationDate: words.date(given.expirationDate),
  },
})

/** Templates that are missing here have one title and one description, which take the arguments as they come. */
export const notificationRules: { readonly [Name in Template]?: Rule<Name> } = {
  BoostAwarded(given, words, { now }) {
    const { startDate = 0, duration = 0 } = given
    const endDate = startDate + duration / 1000
    return {
      variant: ['boostType', given.type, 'fixedTime'],
      values: {
        ...boost(given, words),
        duration: duration / 60_000,
        startDate: words.date(startDate),
        expiryDate: words.date(given.expiryDate),
        endDate: words.date(startDate && endDate),
        remainingtime: Math.max(Math.ceil((endDate * 1000 - now) / 60_000), 0),
      },
    }
  },
  BoostPaidOut: boostPayout,
  BoostPaidOutWithReward: boostPayout,
  CashbackAwarded: (given, words) => ({
    variant: ['cashbackType', given.type, 'fixedTime'],
    values: {
      ...cashback(given, words),
      duration: words.duration(given.duration),
      startDate: words.date(given.startDate),
      expiryDate: words.date(given.expiryDate),
    },
  }),
  CashbackPaidOut: cashbackPayout,
  CashbackPaidOutWithReward: cashbackPayout,
  FreeSpinsAwarded: freeSpins,
  FreeSpinsReadyToBeClaimed: freeSpins,
  UserIdentityVerificationNeeded: (_given, _words, { regulator }) => ({
    variant: ['regulator', regulator, 'bGC'],
  }),
  VoucherAwarded: ({ amount, code, expirationDate }, words) => ({
    description: expirationDate ? 'descriptionWithExpiration' : 'descriptionWithoutExpiration',
    values: {
      amount: words.money(amount),
      code: code?.match(/.{1,4}/g)?.join(' '),
      expirationDate: words.date(expirationDate),
    },
  }),
  WonOperatorJackpot: ({ amount, type, jackpotTranslatableName }, words) => ({
    values: {
      amount: words.money(amount),
      operatorJackpotType: words.jackpotType(type),
      jackpotName: words.translated(jackpotTranslatableName),
    },
  }),
  UserLimitUpdateRequestUpdateApproved: limit,
  UserLimitUpdateRequestCancelApproved: limit,
  UserLimitUpdateRequestUpdateDeclined: limit,
  UserLimitUpdateRequestCancelDeclined: limit,
  UserLimitSetToDefault: limit,
  NetLossThresholdExceeded: ({ playingBreakDays }) => ({
    values: { playingBreakDays, count: playingBreakDays ?? 0 },
  }),
  KSANetDepositLimitApproved: netDepositLimit,
  KSANetDepositLimitDeclined: netDepositLimit,
  FenrookTournamentPrizeAwarded: ({ winAmountWithdrawable, nonMonetaryPrize, ...given }, words) => ({
    description: getPrizeText('NonMonetary', nonMonetaryPrize, winAmountWithdrawable),
    values: { ...given, nonMonetaryPrize, winAmountWithdrawable: words.money(winAmountWithdrawable) },
  }),
  MultiplierTournamentPrizeAwarded({ winAmountWithdrawable, inKindPrize, ...given }, words) {
    const prize = words.translated(inKindPrize)
    return {
      description: getPrizeText('InKind', prize, winAmountWithdrawable),
      values: { ...given, inKindPrize: prize, winAmountWithdrawable: words.money(winAmountWithdrawable) },
    }
  },
  LoyaltyShopItemPurchaseKeyAwarded: ({ itemTitle, expiryDate }, words) => ({
    description: expiryDate ? 'descriptionWithExpiration' : 'descriptionWithoutExpiration',
    values: { itemTitle, expiryDate: words.date(expiryDate), loyaltyshopName: words.name('LoyaltyShop') },
  }),
  LoyaltyPointsAwarded({ spendablePoints = 0, statusPoints = 0 }, words) {
    const withStatus = spendablePoints > 0 ? 'spendableAndStatusPoints' : 'statusPoints'
    const kind = statusPoints > 0 ? withStatus : 'spendablePoints'
    return {
      title: `${kind}Title`,
      description: `${kind}Description`,
      values: {
        count: kind === 'statusPoints' ? statusPoints : spendablePoints,
        spendableAmount: words.number(spendablePoints, { maximumFractionDigits: 0 }),
        statusAmount: words.number(statusPoints, { maximumFractionDigits: 0 }),
        loyaltySpendablePointName: words.name('LoyaltySpendablePoint'),
        loyaltySpendablePointsName: words.name('LoyaltySpendablePoints'),
        loyaltyStatusPointName: words.name('LoyaltyStatusPoint'),
        loyaltyStatusPointsName: words.name('LoyaltyStatusPoints'),
        loyaltyshopName: words.name('LoyaltyShop'),
      },
    }
  },
  VaultTokensAwarded: ({ amount }, words) => ({
    values: { amount, moneyVaultTokensName: words.name('MoneyVaultTokens') },
  }),
  FinancialVerificationApproved: (given, words) => ({
    description: typeof given.netDepositLimitValue === 'number' ? 'descriptionWithNetDepositLimit' : 'description',
    values: { ...given, netDepositLimitValue: words.money(given.netDepositLimitValue) },
  }),
  FinancialVerificationDeclined: given => ({ values: { ...given, reason: given.declineReason } }),
  BoosterPackMissionEnrolled(given, words) {
    const kind = given.autoEnroll ? 'WithAutoEnroll' : 'WithoutAutoEnroll'
    return {
      title: `title${kind}`,
      description: `description${kind}${given.expiryDate ? '' : 'WithoutExpiryDate'}`,
      values: mission(given, words),
    }
  },
  BoosterPackMissionTierReached(given, words) {
    const { lastTierReached, autoClaimReward, expiryDate } = given
    const withDate = lastTierReached ? 'descriptionLastTier' : 'description'
    const toCollect = expiryDate ? withDate : 'descriptionWithoutExpiration'
    return {
      title: lastTierReached ? 'titleLastTier' : 'title',
      description: lastTierReached && autoClaimReward ? 'descriptionWithAutoClaimReward' : toCollect,
      values: mission(given, words),
    }
  },
  BoosterPackMissionOrdinalTierReached({ ordinalExpiryDate: expiryDate, autoClaimReward, ...given }, words) {
    const toCollect = expiryDate ? 'description' : 'descriptionWithoutExpiration'
    return {
      description: autoClaimReward ? 'descriptionWithAutoClaimReward' : toCollect,
      values: mission({ ...given, expiryDate }, words),
    }
  },
  BoosterPackAwarded: ({ boosterPackNameTranslations, expiryDate }, words) => ({
    values: {
      boosterPackFeatureName: words.name('BoosterPackName'),
      boosterPackName: words.translated(boosterPackNameTranslations),
      expiryDate: words.date(expiryDate),
    },
  }),
  DepositBonusAwarded: ({ name, percentage = 0, expiryDate, limit: maximum }, words) => ({
    values: {
      name,
      percentage: words.percent(percentage / 100),
      expiryDate: words.date(expiryDate),
      limit: words.money(maximum),
    },
  }),
  PlaythroughBonusAwarded: ({ name, playthrough, expiryDate, amount }, words) => ({
    values: { name, playthrough, expiryDate: words.date(expiryDate), amount: words.money(amount) },
  }),
  ActionBundleAwarded: actionBundle,
  RegistrationActionBundleAwarded: actionBundle,
  SportsBonusAwarded: sportsBonus,
  SportsBonusReadyToBeClaimed: sportsBonus,
  SportsBoostedAccountAwarded: boostedAccount,
  SportsBoostedAccountReadyToBeClaimed: boostedAccount,
  PaymentCredentialDocumentDeclined: ({ credentialType, reason }) => ({
    description: `description.${isMember(EPaymentCredentialType, credentialType) ? uncapitalize(credentialType) : 'default'}`,
    values: { reason },
  }),
  BalanceLimitReached: (_given, _words, { timestamp, balanceLimitBlocksPlayFrom: from }) => ({
    description: from != null && timestamp >= from ? 'descriptionBlocksPlay' : 'description',
  }),
}
