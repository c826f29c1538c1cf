import type { EBoostStatus, EContentType } from '@/store/enums'
import type { ActionBundleOverviewEntry } from '@/store/records/action-bundles'
import type { ClaimableDepositBonus, PlaythroughBonusEntry } from '@/store/records/bonuses'
import type { BoostOverviewEntry } from '@/store/records/boosts'
import type { CashbackOverviewEntry } from '@/store/records/cashbacks'
import type { Translation } from '@/store/records/common'
import type { FreeSpinsAward } from '@/store/records/free-spins'
import type { PromotionCounts } from '@/store/records/promotions'
import type { SportsBonusAccount } from '@/store/records/sports-bonus'
import type { SportsBoostedAccountEntry } from '@/store/records/sports-boosted-account'
import type { VoucherEntry } from '@/store/records/vouchers'

const HOUR = 3600
const DAY = 24 * HOUR
const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds

const texts = (EN: string, NL = EN): Translation[] => [
  { language: 'EN', content: EN },
  { language: 'NL', content: NL },
]
const picture = (name: string) => ({
  imageSourcePath: `https://cdn.casinos.example/banner/${encodeURIComponent(name)}.svg`,
  thumbHash: null,
})
const images = (name: string) => ({ imageItems: [picture(name)] })

/** A boost with its status, which the back end knows by the list that it is in. */
export type PlayerBoost = BoostOverviewEntry & { status: EBoostStatus; boostUserState: { id: number } }

const boost = (id: number, name: string, status: EBoostStatus, contentType: EContentType): PlayerBoost => ({
  id,
  status,
  name,
  translatableName: texts(name),
  boostType: 'SelfActivated',
  contentFilter: { id: 1, contentType, ...(contentType === 'Sports' && { minimumOdds: 1.5 }) },
  startDate: inSeconds(status === 'Scheduled' ? DAY : -HOUR),
  endDate: inSeconds(status === 'Finished' ? -HOUR : 2 * DAY),
  duration: DAY,
  maxPayout: 50,
  factor: 0.25,
  minimumMultiplier: 5,
  minimumWinAmount: 1,
  payoutType: 'Cash',
  images: images(name),
  globalBoostLoyaltySettings: { minimumLoyaltyRank: 'Standard' },
  optIn: true,
  boostUserState: {
    id: id + 1000,
    canParticipate: true,
    canBeActivated: status === 'Unclaimed',
    notActivatableReason: 'none',
    expiryDate: inSeconds(DAY),
    isCancellable: status === 'Active',
    payout: status === 'Scheduled' || status === 'Unclaimed' ? 0 : 12.5,
    userMaxPayout: 50,
    hasBeenPaidOut: status === 'Finished',
    payoutDate: status === 'Finished' ? inSeconds(-HOUR) : undefined,
  },
})

const cashback = (
  id: number,
  name: [EN: string, NL: string],
  status: CashbackOverviewEntry['status'],
  contentType: EContentType,
): CashbackOverviewEntry => ({
  id,
  status,
  cashbackType: 'Immediate',
  translatableName: texts(...name),
  contentFilter: { id: 2, contentType, description: texts('All sport events', 'Alle sportwedstrijden') },
  cashbackPercentage: 10,
  payoutType: 'Cash',
  maxPayout: 100,
  accruedAmount: status === 'Active' || status === 'Finished' ? 7.4 : 0,
  startDate: inSeconds(status === 'Scheduled' ? DAY : -HOUR),
  endDate: inSeconds(status === 'Finished' ? -HOUR : 2 * DAY),
  expiryDate: inSeconds(DAY),
  duration: 2 * DAY,
  canBeActivated: status === 'Unclaimed',
  notActivatableReason: 'none',
  isCancellable: status === 'Active',
  images: [
    { type: 'CashbackImage', imageSourcePath: picture(name[0]).imageSourcePath },
    { type: 'PromotionThumbnailImage', imageSourcePath: picture(name[0]).imageSourcePath },
  ],
  hasBeenPaidOut: status === 'Finished',
  payoutDate: status === 'Finished' ? inSeconds(-HOUR) : undefined,
})

/** An award on one game of the catalogue; `currentWinnings` marks one that is over. */
export type PlayerFreeSpins = Omit<FreeSpinsAward, 'game'> & { gameId: number }

const freeSpins = (id: number, gameId: number, more: Partial<PlayerFreeSpins>): PlayerFreeSpins => ({
  id,
  gameId,
  freeSpinsType: 'FreeSpins',
  status: 'Awarded',
  numberOfSpinsAwarded: 20,
  numberOfSpinsUsed: 0,
  stakePerSpin: 0.2,
  totalValue: 4,
  expiryDate: inSeconds(5 * DAY),
  ...more,
})

const playthroughBonus = (id: number, name: string, more: Partial<PlaythroughBonusEntry>): PlaythroughBonusEntry => ({
  id,
  name,
  status: 'Available',
  amount: 20,
  balance: 20,
  playthrough: 35,
  currentPlaythroughAmount: 0,
  targetPlaythroughAmount: 700,
  maxPayout: 200,
  images: images(name),
  expiryDate: inSeconds(6 * DAY),
  ...more,
})

const depositBonus = (id: number, name: string, percentage: number, limit: number): ClaimableDepositBonus => ({
  id,
  name,
  contentType: 'All',
  percentage,
  limit,
  playthrough: 35,
  minimalValidDeposit: 10,
  expiryDate: inSeconds(4 * DAY),
  images: images(name),
  scalingFactor: { description: texts('All slots', 'Alle slots') },
})

const sportsBonus = (id: number, name: string, more: Partial<SportsBonusAccount>): SportsBonusAccount => ({
  id,
  status: 'Active',
  expirationDate: inSeconds(3 * DAY),
  images: images(name),
  initialBalance: 5,
  minimumOdds: 1.5,
  isCancellable: true,
  bonusCampaign: { name, bonusType: 'FreeBet', isConditional: false },
  ...more,
})

const boostedAccount = (id: number, name: string): SportsBoostedAccountEntry => ({
  id,
  name,
  description: texts('Counts for one bet', 'Telt voor één weddenschap'),
  images: images(name),
  status: 'ReadyToBeClaimed',
  expirationDate: inSeconds(2 * DAY),
  boostedPercentage: 15,
  maxStake: 10,
})

const bundle = (id: number, name: string): ActionBundleOverviewEntry => ({
  id,
  actionBundle: {
    name: texts(name),
    shortDescription: texts('Pick one reward', 'Kies één beloning'),
    termsAndConditions: texts('One reward per player.', 'Eén beloning per speler.'),
    images: images(name),
    maximumClaimableActions: 1,
    actions: [
      { actionId: 1, name: texts('Free spins'), images: images('Ruby'), actionSubTypes: ['AwardFreeSpins'] },
      { actionId: 2, name: texts('Voucher'), images: images('Gold'), actionSubTypes: ['AwardVoucher'] },
    ],
  },
})

/** Everything that promotions have given a player; one with bonus money has an active playthrough bonus. */
export const createPromotionsState = (bonusMoney = 0) => ({
  boosts: [
    boost(1, 'Thunder Boost', 'Active', 'Games'),
    boost(2, 'Moon Boost', 'Unclaimed', 'Games'),
    boost(3, 'Penalty Boost', 'Unclaimed', 'Sports'),
    boost(4, 'Weekend Boost', 'Scheduled', 'Games'),
    boost(5, 'Gold Boost', 'Finished', 'Games'),
  ],
  cashbacks: [
    cashback(21, ['Sunday cashback', 'Zondagse cashback'], 'Unclaimed', 'Games'),
    cashback(22, ['Harvest cashback', 'Oogstcashback'], 'Active', 'Games'),
    cashback(23, ['Stadium cashback', 'Stadioncashback'], 'Unclaimed', 'Sports'),
    cashback(24, ['May cashback', 'Meicashback'], 'Finished', 'Games'),
  ],
  freeSpins: [
    freeSpins(41, 1001, {}),
    freeSpins(42, 1009, { status: 'ReadyToBeClaimed', numberOfSpinsAwarded: 50 }),
    freeSpins(43, 1002, { numberOfSpinsUsed: 20, currentWinnings: 6.8, expiryDate: inSeconds(-DAY) }),
  ],
  playthroughBonuses: [
    ...(bonusMoney
      ? [
          playthroughBonus(61, 'Treasure Bonus', {
            status: 'Activated',
            balance: bonusMoney,
            currentPlaythroughAmount: 182,
            activatedOn: inSeconds(-DAY),
          }),
        ]
      : []),
    playthroughBonus(62, 'Rocket Bonus', { canBeActivated: !bonusMoney, notActivatableReason: 'none' }),
    playthroughBonus(63, 'Crown Bonus', { status: 'Completed', balance: 0, currentPlaythroughAmount: 700 }),
  ],
  depositBonuses: [depositBonus(81, 'Lucky Deposit', 50, 100), depositBonus(82, 'Crystal Deposit', 100, 25)],
  sportsBonuses: [
    sportsBonus(101, 'Free bet', {}),
    sportsBonus(102, 'Risk-free bet', {
      status: 'ReadyToBeClaimed',
      bonusCampaign: { name: 'Risk-free bet', bonusType: 'RiskFreeBet', isConditional: false },
    }),
  ],
  boostedAccounts: [boostedAccount(121, 'Penalty odds')],
  vouchers: [
    { voucherId: 141, amount: 10, expiresOn: inSeconds(7 * DAY), status: 'Available', code: 'SUNNY2026DAY' },
    { voucherId: 142, amount: 5, status: 'Available', code: 'HARVEST5EURO' },
  ] as VoucherEntry[],
  bundles: [bundle(161, 'Treasure Bundle')],
  loyalty: { rankLoyaltyCoins: 1250, spendableLoyaltyCoins: 340.5 },
})
export type PromotionsState = ReturnType<typeof createPromotionsState>

export function countPromotions(state: PromotionsState): PromotionCounts {
  const count = <Item>(items: Item[], isCounted: (item: Item) => boolean) => items.filter(isCounted).length
  const unclaimed = (items: (PlayerBoost | CashbackOverviewEntry)[], type?: EContentType) =>
    count(items, ({ status, contentFilter }) => status === 'Unclaimed' && (!type || contentFilter.contentType === type))
  return {
    unusedSelfActivatedBoostCount: unclaimed(state.boosts),
    unusedSelfActivatedBoostGamesCount: unclaimed(state.boosts, 'Games'),
    unusedSelfActivatedBoostSportsCount: unclaimed(state.boosts, 'Sports'),
    unclaimedCashbackCount: unclaimed(state.cashbacks),
    unclaimedCashbackGamesCount: unclaimed(state.cashbacks, 'Games'),
    unclaimedCashbackSportsCount: unclaimed(state.cashbacks, 'Sports'),
    claimableSportBonusesCount: count(state.sportsBonuses, ({ status }) => status === 'ReadyToBeClaimed'),
    claimableSportBoostedAccountsCount: count(state.boostedAccounts, ({ status }) => status === 'ReadyToBeClaimed'),
    availablePlaythroughBonusesCount: count(state.playthroughBonuses, ({ status }) => status === 'Available'),
    activePlaythroughBonusCount: count(state.playthroughBonuses, ({ status }) => status === 'Activated'),
    freeSpinsBatchesLeft: count(state.freeSpins, ({ currentWinnings }) => currentWinnings === undefined),
    unusedVoucherCount: count(state.vouchers, ({ status }) => status === 'Available'),
    claimableActionBundlesCount: state.bundles.length,
    boosterPackMissionsLeft: 0,
    boosterPacksLeft: 0,
    claimableDepositBonusesCount: state.depositBonuses.length,
  }
}
