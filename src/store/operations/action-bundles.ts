import type { EActionBundleStatus, EActionBundleType } from '@/store/enums'
import { read, write } from '@/store/operation'
import type { ActionBundlesOverview, ClaimActionBundleRequest } from '@/store/records/action-bundles'

export const actionBundles = {
  GetActionBundlesOverview: read('/action-bundles/overview')
    .query<{ status?: EActionBundleStatus; type?: EActionBundleType; pageSize?: number }>()
    .answer<ActionBundlesOverview>(),
  ClaimActionBundle: write('POST', '/action-bundles/{bundleId}/claim').body<ClaimActionBundleRequest>(),
  CancelActionBundle: write('POST', '/action-bundles/{bundleId}/cancel'),
}
