import type { AppParamList } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { GamesHomeScreen } from './GamesHomeScreen'

export type GamesHomeParams = AppParamList['Root'] & { urlIdentifier: string }
export type GamesHomeRoutes = { GamesHome: GamesHomeParams }

/** The lobby itself, which lies in a tab. */
export const GamesHomeNavigationStack = createScreens<GamesHomeRoutes>({
  GamesHome: { screen: () => GamesHomeScreen },
})
