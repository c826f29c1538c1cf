import { useGetActionBundlesOverviewHook } from '@/store/api/action-bundles'

/** Asks the back end whether a bundle has been claimed or deleted by now. */
export function useIsBundleGone(promotionBundleId: number) {
  const read = useGetActionBundlesOverviewHook()
  return async () => {
    const { actionBundlesOverview = [] } = await read({ status: 'Unclaimed' })
    return !actionBundlesOverview.some(({ id }) => id === promotionBundleId)
  }
}
