import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import type { SportsBoostedAccountEntry } from '@/store/operations/sports-boosted-account'
import { BoostedAccountDetailsFormSheet } from './BoostedAccountDetailsFormSheet'
import { SportPromotionsOverviewScreen } from './SportPromotionsOverviewScreen'

export type SportPromotionsRoutes = {
  /** The view is the id of a tab. */
  SportPromotionsOverview: { view?: string; languageCode?: string } | undefined
  BoostedAccountDetailsFormSheet: { boostedAccount: SportsBoostedAccountEntry }
}

export const SportPromotionsNavigationStack = createScreens<SportPromotionsRoutes>({
  SportPromotionsOverview: {
    screen: () => SportPromotionsOverviewScreen,
    title: 'profile.sportPromotionsListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'promotions/sport',
  },
  BoostedAccountDetailsFormSheet: { screen: () => BoostedAccountDetailsFormSheet },
})
