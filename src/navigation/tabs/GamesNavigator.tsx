import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import { GameGridsNavigationStack } from '@/features/games/grids/GameGridsNavigationStack'
import { translate } from '@/i18n/useTranslation'
import type { AppStack } from '@/core/screens/AppStack'
import { ComingNavigationStack } from '../ComingNavigationStack'
import { comingRoutes } from '../comingRoutes'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import type { AppParamList, GamesHomeParams } from '../routes'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

/** The lobby and what it opens beside the games themselves. */
export function GamesNavigator({ initialParams, label }: { initialParams: GamesHomeParams; label?: string }) {
  'use no memo'
  return (
    <Stack.Navigator initialRouteName="GamesHome" screenOptions={useNativeHeaderOptions()}>
      <Stack.Screen
        name="GamesHome"
        getComponent={() => require('@/features/games/home/GamesHomeScreen').GamesHomeScreen}
        initialParams={initialParams}
        options={getTitleOptions(label)}
      />
      <Stack.Screen
        name="RecentGamesGrid"
        getComponent={() => require('@/features/games/grids/RecentGamesGridScreen').RecentGamesGridScreen}
        options={({ route }) => ({ title: route.params.title })}
      />
      {GameGridsNavigationStack({ Stack })}
      {ComingNavigationStack({
        Stack,
        routes: comingRoutes.wins,
        options: { ...LARGE_TITLE_OPTIONS, title: translate('games.wins.header') },
      })}
      {BlogNavigationStack({
        Stack,
        options: { ...LARGE_TITLE_OPTIONS, title: translate('games.blog.header') },
      })}
      {ComingNavigationStack({ Stack, routes: comingRoutes.tournaments, options: getTitleOptions() })}
    </Stack.Navigator>
  )
}
