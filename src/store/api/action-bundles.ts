// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { actionBundles } from '@/store/operations/action-bundles'

export const {
  getGetActionBundlesOverviewUrl,
  useGetActionBundlesOverviewHook,
  getGetActionBundlesOverviewQueryKey,
  useGetActionBundlesOverviewQueryOptions,
  useGetActionBundlesOverview,
  getClaimActionBundleUrl,
  useClaimActionBundleHook,
  getClaimActionBundleMutationKey,
  useClaimActionBundleMutationOptions,
  useClaimActionBundle,
  getCancelActionBundleUrl,
  useCancelActionBundleHook,
  getCancelActionBundleMutationKey,
  useCancelActionBundleMutationOptions,
  useCancelActionBundle,
} = createFamily(actionBundles)
