import type {
  EBoostStatus,
  EBoostType,
  ECannotParticipateReason,
  ECashbackPayoutType,
  EContentType,
  ELoyaltyRank,
  ESortOrder,
} from '@/base/enums'
import { paged, read, write } from '@/store/operation'
import type { PagingDetails, Translation, UnixSeconds } from '@/store/records/common'
import type { PromotionContentFilter, PromotionImages } from '@/store/records/promotion-common'

/** A promotion that pays a share of qualifying wins on top, for a limited time. */
export type BoostOverviewEntry = {
  /** The boost itself; `boostUserState.id` is the player's instance of it. */
  id: number
  name: string
  translatableName?: Translation[]
  boostType: EBoostType
  contentFilter?: PromotionContentFilter
  startDate?: UnixSeconds
  endDate?: UnixSeconds
  /** Seconds. */
  duration?: number
  /** Seconds that a voucher paid out by the boost stays valid. */
  voucherDuration?: number
  maxPayout?: number
  /** The boost as a fraction: 0.5 raises wins by 50 %. */
  factor?: number
  minimumMultiplier?: number
  minimumWinAmount?: number
  payoutType?: ECashbackPayoutType
  images?: PromotionImages
  globalBoostLoyaltySettings?: { minimumLoyaltyRank?: ELoyaltyRank }
  optIn?: boolean
  boostUserState?: BoostUserState
}

export type BoostUserState = {
  /** Names the boost in activations, cancellations and win details. */
  id?: number
  canParticipate?: boolean
  cannotParticipateReason?: ECannotParticipateReason
  canBeActivated?: boolean
  /** A text key in lower camel case. */
  notActivatableReason?: string
  /** The last moment to activate. */
  expiryDate?: UnixSeconds
  isCancellable?: boolean
  payout?: number
  userMaxPayout?: number
  /** The extra reward for reaching the maximum payout. */
  maxPayoutReachedAction?: string
  maxPayoutReachedActionNameTranslations?: Translation[]
  /** Paid out at once when the maximum payout is reached, not at the end. */
  isEarlyPayoutEnabled?: boolean
  hasBeenPaidOut?: boolean
  payoutDate?: UnixSeconds
}

export type BoostsOverview = {
  boostsOverview?: BoostOverviewEntry[]
  /** When the player's figures were last computed. */
  lastUpdatedTimestamp?: UnixSeconds
  paging?: PagingDetails
}

export const boosts = {
  GetBoostsOverviewV2: paged('/boosts/overview/v2', 'currentPage')
    .query<{
      status?: EBoostStatus
      contentType?: EContentType
      sortOrder?: ESortOrder
      pageSize?: number
      currentPage?: number
    }>()
    .answer<BoostsOverview>(),
  /** By the ids of the player's boost states. */
  GetBoosts: read('/boosts').query<{ ids: number[] }>().answer<BoostsOverview>(),
  /** `boostId` is the id of the player's boost state, here and in the next one. */
  ActivateBoost: write('POST', '/boosts/{boostId}/activate'),
  CancelBoost: write('POST', '/boosts/{boostId}/cancel'),
  GetBoostsOverview: read('/boosts/overview').query<Record<string, never>>().answer<unknown>(),
}
