import type { EActionBundleStatus, EActionBundleType, EActionSubType } from '@/base/enums'
import { read, write } from '@/store/operation'
import type { PagingDetails, Translation } from '@/store/records/common'
import type { PromotionImages } from '@/store/records/promotion-common'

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

export const actionBundles = {
  GetActionBundlesOverview: read('/action-bundles/overview')
    .query<{ status?: EActionBundleStatus; type?: EActionBundleType; pageSize?: number }>()
    .answer<ActionBundlesOverview>(),
  ClaimActionBundle: write('POST', '/action-bundles/{bundleId}/claim').body<ClaimActionBundleRequest>(),
  CancelActionBundle: write('POST', '/action-bundles/{bundleId}/cancel'),
}
