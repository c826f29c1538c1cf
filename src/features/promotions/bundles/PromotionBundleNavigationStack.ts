import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { PromoBundleConfirmationFormSheet } from './PromoBundleConfirmationFormSheet'
import { PromoBundleDeleteFormSheet } from './PromoBundleDeleteFormSheet'
import { PromoBundleSuccessFormSheet } from './PromoBundleSuccessFormSheet'
import { PromotionBundleDetailsScreenWithAuthentication } from './PromotionBundleDetailsScreen'
import { PromotionBundleOverviewScreen } from './PromotionBundleOverviewScreen'

export type PromotionBundleRoutes = {
  PromotionBundleOverview: NoParams
  PromotionBundleDetails: { promotionBundleId: number; name: string }
  PromoBundleConfirmationFormSheet: {
    promotionBundleId: number
    items: ActionBundleAction[]
    maximumClaimableActions: number
    /** How many of the bundle's rewards were not chosen. */
    remainingCount: number
  }
  PromoBundleDeleteFormSheet: { promotionBundleId: number }
  PromoBundleSuccessFormSheet: { items: ActionBundleAction[] }
}

export const PromotionBundleNavigationStack = createScreens<PromotionBundleRoutes>({
  PromotionBundleOverview: {
    screen: () => PromotionBundleOverviewScreen,
    options: { ...LARGE_TITLE_OPTIONS, title: '' },
    path: 'promotions/promo-bundles',
  },
  PromotionBundleDetails: {
    screen: () => PromotionBundleDetailsScreenWithAuthentication,
    options: ({ route }) => ({ title: route.params.name }),
  },
  PromoBundleConfirmationFormSheet: { screen: () => PromoBundleConfirmationFormSheet },
  PromoBundleDeleteFormSheet: { screen: () => PromoBundleDeleteFormSheet },
  PromoBundleSuccessFormSheet: { screen: () => PromoBundleSuccessFormSheet },
})
