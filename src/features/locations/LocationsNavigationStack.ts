import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { LocationDetailsScreen } from './LocationDetailsScreen'
import { LocationsOverviewScreen } from './LocationsOverviewScreen'

export type LocationsRoutes = { LocationsOverview: NoParams; LocationDetails: { id: string; title?: string } }

export const LocationsNavigationStack = createScreens<LocationsRoutes>({
  LocationsOverview: {
    screen: () => LocationsOverviewScreen,
    title: 'locations.overview.screenTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'locations',
  },
  LocationDetails: { screen: () => LocationDetailsScreen, options: ({ route }) => ({ title: route.params.title }) },
})
