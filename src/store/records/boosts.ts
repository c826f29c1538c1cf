import type { EBoostType, ECannotParticipateReason, ECashbackPayoutType, ELoyaltyRank } from '@/store/enums'
import type { PagingDetails, Translation, UnixSeconds } from './common'
import type { PromotionContentFilter, PromotionImages } from './promotion-common'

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
