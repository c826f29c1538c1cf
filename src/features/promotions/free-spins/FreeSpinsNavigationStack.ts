import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FreeSpinsFormSheet } from './FreeSpinsFormSheet'
import { FreeSpinsOverviewScreen } from './FreeSpinsOverviewScreen'

export type FreeSpinsRoutes = {
  FreeSpinsOverview: NoParams
  FreeSpinsFormSheet: { freeSpinId: number }
}

export const FreeSpinsNavigationStack = createScreens<FreeSpinsRoutes>({
  FreeSpinsOverview: {
    screen: () => FreeSpinsOverviewScreen,
    options: { ...LARGE_TITLE_OPTIONS, title: '' },
    path: 'promotions/free-spins',
  },
  FreeSpinsFormSheet: { screen: () => FreeSpinsFormSheet },
})
