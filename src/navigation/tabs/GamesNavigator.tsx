import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import { GameGridsNavigationStack } from '@/features/games/grids/GameGridsNavigationStack'
import { type GamesHomeParams, GamesHomeNavigationStack } from '@/features/games/home/GamesHomeNavigationStack'
import { WinsNavigationStack } from '@/features/games/wins/WinsNavigationStack'
import { TournamentsNavigationStack } from '@/features/tournaments/TournamentsNavigationStack'
import { translate } from '@/i18n/useTranslation'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

/** The lobby and what it opens beside the games themselves. */
export function GamesNavigator({ initialParams, label }: { initialParams: GamesHomeParams; label?: string }) {
  'use no memo'
  return (
    <Stack.Navigator initialRouteName="GamesHome" screenOptions={useNativeHeaderOptions()}>
      {GamesHomeNavigationStack({ Stack, initialParams, options: getTitleOptions(label) })}
      {GameGridsNavigationStack({ Stack })}
      {WinsNavigationStack({ Stack })}
      {BlogNavigationStack({
        Stack,
        options: { ...LARGE_TITLE_OPTIONS, title: translate('games.blog.header') },
      })}
      {TournamentsNavigationStack({ Stack, getTitleOptions })}
    </Stack.Navigator>
  )
}
