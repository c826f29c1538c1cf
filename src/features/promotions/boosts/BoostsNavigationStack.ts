import type { EBoostStatus } from '@/base/enums'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_HEADER_OPTIONS } from '@/core/screens/sheetOptions'
import type { BoostOverviewEntry } from '@/store/operations/boosts'
import { BoostDetailsFormSheet } from './BoostDetailsFormSheet'
import { BoostIconsExplanationFormSheet } from './BoostIconsExplanationFormSheet'
import { BoostsOverviewFormSheet } from './BoostsOverviewFormSheet'
import { BoostsOverviewScreen } from './BoostsOverviewScreen'
import { BoostWinDetailsScreenWithAuthentication } from './BoostWinDetailsScreen'

export type BoostsRoutes = {
  /** The view "wins" shows what has been won. */
  BoostsOverview: { view?: string; languageCode?: string } | undefined
  /** By the id of the player's instance. */
  BoostWinDetailsScreen: { boostId: number; boostName: string }
  BoostsOverviewFormSheet: undefined
  BoostIconsExplanationFormSheet: undefined
  /** With the status of the list that it was opened from. */
  BoostDetailsFormSheet: { boost: BoostOverviewEntry; status: EBoostStatus }
}

export const BoostsNavigationStack = createScreens<BoostsRoutes>({
  BoostsOverview: {
    screen: () => BoostsOverviewScreen,
    options: { ...LARGE_TITLE_OPTIONS, title: '' },
    path: 'promotions/boosts',
  },
  BoostWinDetailsScreen: {
    screen: () => BoostWinDetailsScreenWithAuthentication,
    options: ({ route }) => ({ title: route.params.boostName }),
  },
  BoostsOverviewFormSheet: {
    screen: () => BoostsOverviewFormSheet,
    options: FORM_SHEET_HEADER_OPTIONS,
  },
  BoostIconsExplanationFormSheet: { screen: () => BoostIconsExplanationFormSheet },
  BoostDetailsFormSheet: { screen: () => BoostDetailsFormSheet },
})
