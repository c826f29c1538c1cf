import { read, write } from '@/store/operation'
import type { Translation } from '@/store/records/common'
import type { BoostOverviewEntry } from './boosts'
import type { CashbackOverviewEntry } from './cashbacks'
import type { FreeSpinsAward } from './free-spins'

/** What the player can claim, activate or use now; an absent count is 0. */
export type PromotionCounts = {
  unusedSelfActivatedBoostCount?: number
  unusedSelfActivatedBoostGamesCount?: number
  unusedSelfActivatedBoostSportsCount?: number
  unclaimedCashbackCount?: number
  unclaimedCashbackGamesCount?: number
  unclaimedCashbackSportsCount?: number
  claimableSportBonusesCount?: number
  claimableSportBoostedAccountsCount?: number
  availablePlaythroughBonusesCount?: number
  activePlaythroughBonusCount?: number
  freeSpinsBatchesLeft?: number
  unusedVoucherCount?: number
  claimableActionBundlesCount?: number
  boosterPackMissionsLeft?: number
  boosterPacksLeft?: number
  claimableDepositBonusesCount?: number
}

/**
 * What the player loses by withdrawing now. The items carry no kind: each is told by a field that only its kind has,
 * named first in its record (free spins: `numberOfSpinsAwarded`, boosts: `boostType`, cashbacks: `cashbackType`).
 */
export type PromotionsCancelledOnWithdrawal = {
  totalPotentialLoss?: number
  totalPotentialLoyaltySpendablePointsLoss?: number
  playthroughBonuses?: { items?: CancelledPlaythroughBonus[] }
  sportsBonuses?: { items?: CancelledSportsBonus[] }
  depositBonuses?: { items?: CancelledDepositBonus[] }
  freeSpins?: { items?: FreeSpinsAward[] }
  boosts?: { items?: BoostOverviewEntry[] }
  cashbacks?: { items?: CashbackOverviewEntry[] }
  purchaseKeys?: { items?: CancelledPurchaseKey[] }
  boosterPackMissions?: { items?: CancelledBoosterPackMission[] }
  vouchers?: { items?: CancelledVoucher[] }
}

export type CancelledPlaythroughBonus = {
  currentPlaythroughAmount: number
  id: number
  name: string
  amount: number
}

export type CancelledSportsBonus = {
  sportsProvider?: string
  id: number
  bonusCampaign?: { name: string }
  currentBalance: number
}

export type CancelledDepositBonus = {
  isFirstDepositOnly: boolean
  id: number
  name: string
  /** The most that the bonus pays. */
  limit: number
}

/** Keys that unlock an item of the loyalty shop. */
export type CancelledPurchaseKey = {
  numberOfKeys: number
  shopItemName: string
}

export type CancelledBoosterPackMission = {
  missionInstanceId: number
  nameTranslations?: Translation[]
}

export type CancelledVoucher = {
  voucherId: number
  amount: number
}

/** The address of an outside page that a web view shows; an answer without it is a failed launch. */
export type PromotionalClientLaunch = {
  url?: string
}

/** The refusal of a promotional-calendar launch. */
export type PromotionalClientLaunchError = {
  reasonNotAllowedToLaunch?: string
}

export const promotions = {
  GetPromotionCounts: read('/promotions/promotionCounts').answer<PromotionCounts>(),
  GetPromotionsCancelledOnWithdrawal: read('/promotions/withdrawal/status').answer<PromotionsCancelledOnWithdrawal>(),
  GetFenrookHighRtpSpins: read('/promotions/fenrook/high-rtp-spins').answer<unknown>(),
  PlayFenrookHighRtpSpins: write('POST', '/promotions/fenrook/high-rtp-spins/play')
    .body<object>()
    .query<Record<string, never>>()
    .answer<unknown>(),
}
