import { useUnistyles } from 'react-native-unistyles'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { useAuthStore } from '@/core/session/useAuthStore'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import { GameGridsNavigationStack } from '@/features/games/grids/GameGridsNavigationStack'
import { SearchGamesNavigationStack } from '@/features/games/search/SearchGamesNavigationStack'
import { HelpNavigationStack } from '@/features/help/HelpNavigationStack'
import { HubNavigationStack } from '@/features/hub/HubNavigationStack'
import { LocationsNavigationStack } from '@/features/locations/LocationsNavigationStack'
import {
  AnonymousModalsNavigationStack,
  AuthenticatedModalsNavigationStack,
  UnauthenticatedModalsNavigationStack,
} from '@/features/modals/ModalsNavigationStacks'
import { WebViewsNavigationStack } from '@/features/play/WebViewsNavigationStack'
import { translate } from '@/i18n/useTranslation'
import { AppEffects } from './AppEffects'
import type { AppStack } from '@/core/screens/AppStack'
import { ComingNavigationStack } from './ComingNavigationStack'
import { comingRoutes } from './comingRoutes'
import { createStackNavigator } from './createStackNavigator'
import { DebugNavigationStack } from './diagnostics/DebugNavigationStack'
import { FormSheetNavigationStack } from './FormSheetNavigationStack'
import { ProfileNavigationStack } from './ProfileNavigationStack'
import type { AppParamList } from './routes'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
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
        {HelpNavigationStack({
          Stack: RootStack,
          options: { title: translate('help.overview.screenTitle') },
          userMenuHeaderOptions,
        })}
        {ProfileNavigationStack({ RootStack, userMenuHeaderOptions })}
        {BlogNavigationStack({
          Stack: RootStack,
          options: { ...LARGE_TITLE_OPTIONS, title: translate('games.blog.header') },
        })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.tournaments })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.tournamentSheets })}
        {LocationsNavigationStack({
          Stack: RootStack,
          options: { ...LARGE_TITLE_OPTIONS, title: translate('locations.overview.screenTitle') },
        })}
        {WebViewsNavigationStack({ RootStack })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.webViews })}
        {FormSheetNavigationStack({ RootStack })}
        {SearchGamesNavigationStack({ Stack: RootStack })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.searchGames })}
        {GameGridsNavigationStack({ Stack: RootStack })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.wins })}
        {HubNavigationStack({ Stack: RootStack, options: { title: '' } })}
        {DebugNavigationStack({ Stack: RootStack })}
        {isLoggedIn && ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.authenticatedModals })}
        {isLoggedIn
          ? AuthenticatedModalsNavigationStack({ RootStack })
          : UnauthenticatedModalsNavigationStack({ RootStack })}
        {ComingNavigationStack({ Stack: RootStack, routes: comingRoutes.anonymousModals })}
        {AnonymousModalsNavigationStack({ RootStack })}
      </RootStack.Navigator>
      <AppEffects />
    </>
  )
}
