import type { EContentType, EMaxPayoutType, EPlaythroughBonusStatus } from '@/base/enums'
import { paged, read, write } from '@/store/operation'
import type { PagingDetails, Translation, UnixSeconds } from '@/store/records/common'
import type { PromotionImages } from '@/store/records/promotion-common'

/** Bonus money that becomes cash once the player has wagered the target amount. */
export type PlaythroughBonusEntry = {
  id: number
  name?: string
  status: EPlaythroughBonusStatus
  /** The bonus money that was granted; `balance` is what is left of it. */
  amount: number
  balance: number
  /** The wagering requirement as a multiple of the bonus. */
  playthrough: number
  currentPlaythroughAmount: number
  targetPlaythroughAmount: number
  maxPayout?: number
  images?: PromotionImages
  expiryDate?: UnixSeconds
  activatedOn?: UnixSeconds
  bonusContentFilter?: { id: number }
  cashContentFilter?: { id: number }
  scalingFactor?: { id: number }
  /** Only bonuses that wait for activation carry it. */
  canBeActivated?: boolean
  /** A text key in lower camel case. */
  notActivatableReason?: string
}

export type PlaythroughBonusOverview = {
  activePlaythroughBonus?: PlaythroughBonusEntry
  queuedPlaythroughBonuses?: PlaythroughBonusEntry[]
  availablePlaythroughBonuses?: PlaythroughBonusEntry[]
}

export type PlaythroughBonusHistoryPage = {
  items?: PlaythroughBonusEntry[]
  pagingDetails?: PagingDetails
}

/** A bonus that the player may attach to the next deposit. */
export type ClaimableDepositBonus = {
  id: number
  name: string
  /** All: sport and casino; Sports: sport; anything else: casino. */
  contentType: EContentType
  /** Percent of the deposit that is credited, up to `limit` euro. */
  percentage: number
  limit: number
  /** The wagering requirement as a multiple. */
  playthrough: number
  minimalValidDeposit?: number
  expiryDate: UnixSeconds
  /** Euro or a multiple, as `maxPayoutType` says. */
  maxPayout?: number
  maxPayoutType?: EMaxPayoutType
  images?: PromotionImages
  /** The participating games. */
  scalingFactor?: { description?: Translation[]; termsAndConditionsLink?: string }
}

export const bonuses = {
  GetPlaythroughBonusOverview: read('/bonuses/playthrough/overview').answer<PlaythroughBonusOverview>(),
  GetPlaythroughBonusHistory: paged('/bonuses/playthrough/history', 'pageNumber')
    .query<{ pageSize?: number; pageNumber?: number }>()
    .answer<PlaythroughBonusHistoryPage>(),
  ActivatePlaythroughBonus: write('POST', '/bonuses/playthrough/{playthroughBonusId}/activate'),
  CancelPlaythroughBonus: write('PATCH', '/bonuses/playthrough/{playthroughBonusId}/cancel'),
  GetClaimableDepositBonuses: read('/bonuses/deposit/claimable')
    .query<Record<string, never>>()
    .answer<{ items?: ClaimableDepositBonus[] }>(),
  CancelDepositBonus: write('PATCH', '/bonuses/deposit/{depositBonusId}/cancel'),
  CancelActiveBonus: write('POST', '/bonuses/active/cancel').answer<unknown>(),
  CancelAvailableBonus: write('POST', '/bonuses/available/{availableBonusId}/cancel').answer<unknown>(),
  GetPlaythroughBonusesByIds: read('/bonuses/playthroughs').query<Record<string, never>>().answer<unknown>(),
  GetBonusHistory: read('/bonuses/history').query<Record<string, never>>().answer<unknown>(),
  GetDepositBonusHistory: read('/bonuses/deposit/history').query<Record<string, never>>().answer<unknown>(),
}
