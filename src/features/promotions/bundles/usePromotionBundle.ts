import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { mapRead } from '@/core/reading/mapRead'
import type { Read } from '@/core/reading/Read'
import { useParams } from '@/core/screens/useParams'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useGetActionBundlesOverview } from '@/store/api/action-bundles'
import type { ActionBundleOverviewEntry } from '@/store/operations/action-bundles'
import { getSupportedActions } from './bundleRules'

/** The bundles that wait for the player; none where the operator has none. */
export function usePromotionBundles(canReceive = true): Read<ActionBundleOverviewEntry[]> {
  const { actionBundlesEnabled } = useConfigurationSettings()?.features ?? {}
  const enabled = canReceive && actionBundlesEnabled !== false
  const read = useGetActionBundlesOverview({ status: 'Unclaimed', pageSize: 100 }, { query: { enabled } })
  const bundles = mapRead(read, ({ actionBundlesOverview }) => actionBundlesOverview ?? [])
  return enabled ? bundles : { ...bundles, data: bundles.data ?? [] }
}

/** The bundle of this screen; `null` once it has been claimed or deleted. */
export function usePromotionBundle() {
  const { promotionBundleId } = useParams('PromotionBundleDetails')
  const canReceive = useAuthenticatedStartup()?.allowedToReceivePromotions?.isAllowed !== false
  return mapRead(usePromotionBundles(canReceive), bundles => {
    const bundle = bundles.find(({ id }) => id === promotionBundleId)?.actionBundle
    return bundle?.actions ? { ...bundle, actions: getSupportedActions(bundle.actions) } : null
  })
}
