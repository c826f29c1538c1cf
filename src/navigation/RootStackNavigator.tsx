import { useUnistyles } from 'react-native-unistyles'
import { useNativeHeaderOptions } from '@/core/device/useNativeHeaderOptions'
import { useAuthStore } from '@/core/session/useAuthStore'
import { GameGridsNavigationStack } from '@/features/games/grids/GameGridsNavigationStack'
import { SearchGamesNavigationStack } from '@/features/games/search/SearchGamesNavigationStack'
import { WebViewsNavigationStack } from '@/features/play/WebViewsNavigationStack'
import { AppEffects } from './AppEffects'
import type { AppStack } from './AppStack'
import { ComingNavigationStack } from './ComingNavigationStack'
import { comingRoutes } from './comingRoutes'
import { createStackNavigator } from './createStackNavigator'
import { FormSheetNavigationStack } from './FormSheetNavigationStack'
import { ProfileNavigationStack } from './ProfileNavigationStack'
import type { AppParamList } from './routes'
import { useUserMenuHeaderOptions } from './user-menu'

const RootStack: AppStack = createStackNavigator<AppParamList>()

/** Everything that can be opened by name, and the effects that live as long as the app. */
export function RootStackNavigator() {
  'use no memo'
  const { color, radius } = useUnistyles().theme
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const getHeaderOptions = useNativeHeaderOptions()
  const userMenuHeaderOptions = useUserMenuHeaderOptions()

  return (
    <>
      <RootStack.Navigator
        screenOptions={screen => ({
          ...getHeaderOptions(screen),
          navigationBarColor: color.surface['main-primary'],
          sheetCornerRadius: radius.brand,
        })}
      >
        <RootStack.Screen
          name="Root"
          getComponent={() => require('./root/RootScreen').RootScreen}
          options={{ headerShown: false, animation: 'none' }}
        />
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.testLobby })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.help })}
        {ProfileNavigationStack({ RootStack, userMenuHeaderOptions })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.blog })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.tournaments })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.tournamentSheets })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.locations })}
        {WebViewsNavigationStack({ RootStack })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.webViews })}
        {FormSheetNavigationStack({ RootStack })}
        {SearchGamesNavigationStack({ Stack: RootStack })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.searchGames })}
        {GameGridsNavigationStack({ Stack: RootStack })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.wins })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.hub })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.diagnostics })}
        {ComingNavigationStack({
          Stack: RootStack,
          routes: isLoggedIn ? comingRoutes.authenticatedModals : comingRoutes.unauthenticatedModals,
        })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.anonymousModals })}
      </RootStack.Navigator>
      <AppEffects />
    </>
  )
}
