import { useTranslation } from '@/i18n/useTranslation'
import { useGetActionBundlesOverviewHook } from '@/store/api/action-bundles'

/** What to tell where a bundle is no longer listed: it has been claimed or deleted. */
export function useFindBundleEnd(promotionBundleId: number) {
  const { t } = useTranslation()
  const readBundles = useGetActionBundlesOverviewHook()
  return async () => {
    const { actionBundlesOverview = [] } = await readBundles({ status: 'Unclaimed', pageSize: 100 })
    const isListed = actionBundlesOverview.some(({ id }) => id === promotionBundleId)
    return !isListed && t('profile.promotions.promotionBundles.promoItem.errors.actionBundleHasTerminalState')
  }
}
