import { StackActions } from '@react-navigation/native'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/base/constants'
import { navigationRef } from '@/core/links/navigationRef'

/** Goes back to the list of bundles, and on from there. */
export function returnToBundles(next?: () => void) {
  navigationRef.dispatch(StackActions.popTo('PromotionBundleOverview'))
  if (next) setTimeout(next, FORM_SHEETS_ANIMATION_TIMEOUT)
}

/** The same once a bundle is gone, unless the player has left its screens meanwhile. */
export function leaveBundle(promotionBundleId: number, next?: () => void) {
  const params = navigationRef.getCurrentRoute()?.params as { promotionBundleId?: number } | undefined
  if (params?.promotionBundleId === promotionBundleId) returnToBundles(next)
}
