import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { BoosterPacksOverviewScreenWithAuthentication } from './BoosterPacksOverviewScreenWithAuthentication'

export type BoosterPacksRoutes = {
  BoosterPacksOverview: undefined
}

export const BoosterPacksNavigationStack = createScreens<BoosterPacksRoutes>({
  BoosterPacksOverview: {
    screen: () => BoosterPacksOverviewScreenWithAuthentication,
    options: { ...LARGE_TITLE_OPTIONS, title: '' },
    path: 'promotions/boosterPacks',
  },
})
