import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import { GameGridsNavigationStack } from '@/features/games/grids/GameGridsNavigationStack'
import { type GamesHomeParams, GamesHomeNavigationStack } from '@/features/games/home/GamesHomeNavigationStack'
import { WinsNavigationStack } from '@/features/games/wins/WinsNavigationStack'
import { TournamentsNavigationStack } from '@/features/tournaments/TournamentsNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions, TOURNAMENTS_TITLE } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

/** The lobby and what it opens beside the games themselves. */
export function GamesNavigator({ initialParams, label }: { initialParams: GamesHomeParams; label?: string }) {
  return (
    <Stack.Navigator initialRouteName="GamesHome" screenOptions={useNativeHeaderOptions()}>
      {GamesHomeNavigationStack({ Stack }, { GamesHome: { initialParams, options: getTitleOptions(label) } })}
      {GameGridsNavigationStack({ Stack })}
      {WinsNavigationStack({ Stack })}
      {BlogNavigationStack({ Stack })}
      {TournamentsNavigationStack({ Stack }, TOURNAMENTS_TITLE)}
    </Stack.Navigator>
  )
}
