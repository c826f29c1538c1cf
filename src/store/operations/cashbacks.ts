import type {
  ECashbackPayoutType,
  ECashbackStatus,
  EContentType,
  EMediaGalleryEntryType,
  ESortOrder,
} from '@/base/enums'
import { paged, write } from '@/store/operation'
import type { PagingDetails, Translation, UnixSeconds } from '@/store/records/common'
import type { PromotionContentFilter } from '@/store/records/promotion-common'

/** Pays back a share of what the player staked or lost in a period. */
export type CashbackOverviewEntry = {
  /** The player's instance: activations and cancellations send it as `cashbackUserStateId`. */
  id: number
  status: ECashbackStatus
  cashbackType: string
  translatableName?: Translation[]
  contentFilter?: PromotionContentFilter
  /** Percent; `guaranteedRtp`, when present, is the rate instead. */
  cashbackPercentage: number
  guaranteedRtp?: number
  /** LoyaltySpendablePoints: amounts are loyalty points; otherwise euro. */
  payoutType: ECashbackPayoutType
  /** Null: no maximum. */
  maxPayout?: number
  maxPayoutReachedAction?: string
  maxPayoutReachedActionNameTranslations?: Translation[]
  /** Earned so far, or paid out for a finished cashback. */
  accruedAmount: number
  /** Its presence marks a cashback that pays out only after a win. */
  winGracePeriod?: number
  winDeadline?: UnixSeconds
  startDate?: UnixSeconds
  endDate?: UnixSeconds
  /** The last moment to activate. */
  expiryDate?: UnixSeconds
  /** Seconds; without it the length is the distance from start to end. */
  duration?: number
  voucherDuration?: number
  canBeActivated?: boolean
  /** A text key in lower camel case. */
  notActivatableReason?: string
  isCancellable?: boolean
  images?: { type: EMediaGalleryEntryType; imageSourcePath: string }[]
  hasBeenPaidOut?: boolean
  payoutDate?: UnixSeconds
}

export type CashbacksOverview = {
  cashbacksOverview?: CashbackOverviewEntry[]
  /** When the figures were last computed. */
  lastUpdatedTimestamp?: UnixSeconds
  paging?: PagingDetails
}

export const cashbacks = {
  GetCashbacksOverview: paged('/cashbacks/overview', 'currentPage')
    .query<{
      status?: ECashbackStatus
      contentType?: EContentType
      sortOrder?: ESortOrder
      pageSize?: number
      currentPage?: number
    }>()
    .answer<CashbacksOverview>(),
  ActivateCashback: write('POST', '/cashbacks/{cashbackUserStateId}/activate'),
  CancelCashback: write('POST', '/cashbacks/{cashbackUserStateId}/cancel'),
}
