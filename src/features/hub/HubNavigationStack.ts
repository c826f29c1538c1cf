import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { HubScreen } from './HubScreen'

export type HubRoutes = { Hub: NoParams }

export const HubNavigationStack = createScreens<HubRoutes>({
  Hub: { screen: () => HubScreen, options: { title: '' } },
})
