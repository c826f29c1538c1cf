import type { AppParamList } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { FORM_SHEET_HEADER_OPTIONS } from '@/core/screens/sheetOptions'
import { AltenarScreen } from './AltenarScreen'
import { SportEventsByContentFilterFormSheet } from './events/SportEventsByContentFilterFormSheet'

export type AltenarRouteParams = AppParamList['Root'] & { urlIdentifier: string }
export type SportsbookRoutes = { Altenar: AltenarRouteParams }
export type SportsbookSheetRoutes = { SportEventsByContentFilterFormSheet: { contentFilterId?: number | null } }

export const SportsbookNavigationStack = createScreens<SportsbookRoutes>({
  Altenar: { screen: () => AltenarScreen },
})

export const SportsbookFormSheetNavigationStack = createScreens<SportsbookSheetRoutes>(
  {
    SportEventsByContentFilterFormSheet: {
      screen: () => SportEventsByContentFilterFormSheet,
      title: 'profile.promotions.missions.eligibleSportsLabel',
    },
  },
  FORM_SHEET_HEADER_OPTIONS,
)
