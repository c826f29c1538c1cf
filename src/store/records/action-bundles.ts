import type { EActionSubType } from '@/store/enums'
import type { PagingDetails, Translation } from './common'
import type { PromotionImages } from './promotion-common'

/** A promotion bundle: rewards from which the player picks. */
export type ActionBundleOverviewEntry = {
  id: number
  actionBundle?: {
    name?: Translation[]
    shortDescription?: Translation[]
    /** The text itself, or the address or path of a page. */
    termsAndConditions?: Translation[]
    images?: PromotionImages
    /** How many rewards may be picked; 1 when absent. */
    maximumClaimableActions?: number
    actions?: ActionBundleAction[]
  }
}

export type ActionBundleAction = {
  actionId: number
  name?: Translation[]
  images?: PromotionImages
  actionSubTypes?: EActionSubType[]
}

export type ActionBundlesOverview = {
  actionBundlesOverview?: ActionBundleOverviewEntry[]
  paging?: PagingDetails
}

export type ClaimActionBundleRequest = {
  /** The `actionId` of every picked reward, in the order picked. */
  ids: number[]
}
