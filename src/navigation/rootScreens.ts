import { SheetsNavigationStack } from '@/common/sheets/SheetsNavigationStack'
import { joinScreens } from '@/core/screens/createScreens'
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
import { DebugNavigationStack } from './diagnostics/DebugNavigationStack'
import { ProfileNavigationStack } from './ProfileNavigationStack'
import { RootNavigationStack } from './root/RootNavigationStack'

/** Everything that can be opened by name. */
export const rootScreens = {
  everyone: joinScreens(
    RootNavigationStack,
    TestLobbyNavigationStack,
    BlogNavigationStack,
    TournamentsNavigationStack,
    TournamentsFormSheetNavigationStack,
    LocationsNavigationStack,
    WebViewsNavigationStack,
    SheetsNavigationStack,
    GameSheetsNavigationStack,
    GameMenuNavigationStack,
    LoyaltyFormSheetNavigationStack,
    SportsbookFormSheetNavigationStack,
    ScanSheetsNavigationStack,
    NotificationsNavigationStack,
    SearchGamesNavigationStack,
    GameGridsNavigationStack,
    WinsNavigationStack,
    HubNavigationStack,
    DebugNavigationStack,
    AnonymousModalsNavigationStack,
  ),
  /** With the button of the player's menu in their header. */
  withUserMenu: joinScreens(HelpNavigationStack, ProfileNavigationStack),
  /** These exist only during a login. */
  players: joinScreens(
    DepositModalsNavigationStack,
    MissionModalsNavigationStack,
    NotificationModalsNavigationStack,
    AuthenticatedModalsNavigationStack,
  ),
  /** These go away with the next login. */
  visitors: UnauthenticatedModalsNavigationStack,
}

export const deepLinks = Object.values(rootScreens).flatMap(({ links }) => links)
