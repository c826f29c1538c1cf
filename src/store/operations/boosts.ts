import type { EBoostStatus, EContentType, ESortOrder } from '@/store/enums'
import { paged, read, write } from '@/store/operation'
import type { BoostsOverview } from '@/store/records/boosts'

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
