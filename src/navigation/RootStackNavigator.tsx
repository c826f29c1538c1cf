import { useUnistyles } from 'react-native-unistyles'
import { SheetsNavigationStack } from '@/common/sheets/SheetsNavigationStack'
import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { useAuthStore } from '@/core/session/useAuthStore'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import { DepositModalsNavigationStack } from '@/features/deposit/DepositNavigationStack'
import { GameGridsNavigationStack } from '@/features/games/grids/GameGridsNavigationStack'
import { SearchGamesNavigationStack } from '@/features/games/search/SearchGamesNavigationStack'
import { GameSheetsNavigationStack } from '@/features/games/sheets/GameSheetsNavigationStack'
import { TestLobbyNavigationStack } from '@/features/games/test-lobby/TestLobbyNavigationStack'
import { WinsNavigationStack } from '@/features/games/wins/WinsNavigationStack'
import { HelpNavigationStack } from '@/features/help/HelpNavigationStack'
import { HubNavigationStack } from '@/features/hub/HubNavigationStack'
import { LocationsNavigationStack } from '@/features/locations/LocationsNavigationStack'
import { LoyaltyFormSheetNavigationStack } from '@/features/loyalty/LoyaltyNavigationStack'
import { MissionModalsNavigationStack } from '@/features/missions/MissionsNavigationStack'
import {
  AnonymousModalsNavigationStack,
  AuthenticatedModalsNavigationStack,
  UnauthenticatedModalsNavigationStack,
} from '@/features/modals/ModalsNavigationStacks'
import {
  NotificationModalsNavigationStack,
  NotificationsNavigationStack,
} from '@/features/notifications/NotificationsNavigationStack'
import { GameMenuNavigationStack } from '@/features/play/menu/GameMenuNavigationStack'
import { WebViewsNavigationStack } from '@/features/play/WebViewsNavigationStack'
import { SportsbookFormSheetNavigationStack } from '@/features/sportsbook/SportsbookNavigationStack'
import {
  TournamentsFormSheetNavigationStack,
  TournamentsNavigationStack,
} from '@/features/tournaments/TournamentsNavigationStack'
import { ScanSheetsNavigationStack } from '@/features/verification/scan/ScanSheetsNavigationStack'
import { translate } from '@/i18n/useTranslation'
import { AppEffects } from './AppEffects'
import { createStackNavigator } from './createStackNavigator'
import { DebugNavigationStack } from './diagnostics/DebugNavigationStack'
import { getTitleOptions } from './header/getTitleOptions'
import { ProfileNavigationStack } from './ProfileNavigationStack'
import { RootScreen } from './root/RootScreen'
import { useUserMenuHeaderOptions } from './user-menu'

const Stack: AppStack = createStackNavigator<AppParamList>()

/** Everything that can be opened by name, and the effects that live as long as the app. */
export function RootStackNavigator() {
  'use no memo'
  const { color, radius } = useUnistyles().theme
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const getHeaderOptions = useNativeHeaderOptions()
  const userMenuHeaderOptions = useUserMenuHeaderOptions()

  return (
    <>
      <Stack.Navigator
        screenOptions={screen => ({
          ...getHeaderOptions(screen),
          navigationBarColor: color.surface['main-primary'],
          sheetCornerRadius: radius.brand,
        })}
      >
        <Stack.Screen name="Root" getComponent={() => RootScreen} options={{ headerShown: false, animation: 'none' }} />
        <Stack.Screen
          name="MissingPage"
          options={{ title: '' }}
          getComponent={() => require('./tabs/MissingPageScreen').MissingPageScreen}
        />
        {TestLobbyNavigationStack({ Stack })}
        {HelpNavigationStack({
          Stack,
          options: { title: translate('help.overview.screenTitle') },
          userMenuHeaderOptions,
        })}
        {ProfileNavigationStack({ Stack, userMenuHeaderOptions })}
        {BlogNavigationStack({
          Stack,
          options: { ...LARGE_TITLE_OPTIONS, title: translate('games.blog.header') },
        })}
        {TournamentsNavigationStack({ Stack, getTitleOptions })}
        {TournamentsFormSheetNavigationStack({ Stack })}
        {LocationsNavigationStack({
          Stack,
          options: { ...LARGE_TITLE_OPTIONS, title: translate('locations.overview.screenTitle') },
        })}
        {WebViewsNavigationStack({ Stack })}
        {SheetsNavigationStack({ Stack })}
        <Stack.Screen
          name="NavigationFormSheet"
          options={{ ...FORM_SHEET_SCREEN_OPTIONS, sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./side-menu/NavigationFormSheet').NavigationFormSheet}
        />
        {GameSheetsNavigationStack({ Stack })}
        {GameMenuNavigationStack({ Stack })}
        {LoyaltyFormSheetNavigationStack({ Stack })}
        {SportsbookFormSheetNavigationStack({ Stack })}
        {ScanSheetsNavigationStack({ Stack })}
        {NotificationsNavigationStack({ Stack })}
        {SearchGamesNavigationStack({ Stack })}
        {GameGridsNavigationStack({ Stack })}
        {WinsNavigationStack({ Stack })}
        {HubNavigationStack({ Stack, options: { title: '' } })}
        {DebugNavigationStack({ Stack })}
        {isLoggedIn && DepositModalsNavigationStack({ Stack })}
        {isLoggedIn && MissionModalsNavigationStack({ Stack })}
        {isLoggedIn && NotificationModalsNavigationStack({ Stack })}
        {isLoggedIn ? AuthenticatedModalsNavigationStack({ Stack }) : UnauthenticatedModalsNavigationStack({ Stack })}
        {AnonymousModalsNavigationStack({ Stack })}
      </Stack.Navigator>
      <AppEffects />
    </>
  )
}
