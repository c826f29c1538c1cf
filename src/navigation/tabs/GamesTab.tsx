import { type RouteProp, useRoute } from '@react-navigation/native'
import type { GamesHomeParams } from '@/features/games/home/GamesHomeNavigationStack'
import { GamesNavigator } from './GamesNavigator'
import { useIsSelectedTab } from './useIsSelectedTab'

/** The lobby starts anew each time its tab is selected. */
export function GamesTab() {
  const { params } = useRoute<RouteProp<Record<string, GamesHomeParams>>>()
  return useIsSelectedTab() ? <GamesNavigator initialParams={params} /> : null
}
