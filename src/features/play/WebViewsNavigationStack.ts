import { createScreens } from '@/core/screens/createScreens'
import { OUTSIDE_PAGE_OPTIONS } from '@/core/screens/screenOptions'
import { PlayGameScreen } from './PlayGameScreen'
import { PlayLobbyScreenWithAuthentication } from './PlayLobbyScreen'
import { PlayTournamentScreenWithAuthentication } from './PlayTournamentScreen'
import {
  PromotionalCalendarScreenWithAuthentication,
  VaultScreenWithAuthentication,
  BoosterPackScreenWithAuthentication,
} from './PromotionScreens'
import { ServiceContractScreen } from './ServiceContractScreen'
import { SplashScreenWithAuthentication } from './SplashScreen'

export type PlayGameParams = { studioUrlName: string; gameUrlName: string; mode?: string; languageCode?: string }

export type WebViewsRoutes = {
  PlayGame: PlayGameParams
  PlayLobby: { gameStudioUrlName: string; gameLobbyUrlName: string; languageCode?: string }
  PlayTournament: { tournamentId: string; languageCode?: string }
  PromotionalCalendar: { calendarType?: string } | undefined
  Vault: { skin?: string; languageCode?: string } | undefined
  Splash: undefined
  BoosterPack: { skinType?: string } | undefined
  ServiceContract: { serviceContractType: string }
}

/** The full screens that show an outside page. */
export const WebViewsNavigationStack = createScreens<WebViewsRoutes>(
  {
    PlayGame: { screen: () => PlayGameScreen, path: 'game/:studioUrlName/:gameUrlName/:mode?' },
    PlayLobby: { screen: () => PlayLobbyScreenWithAuthentication, path: 'lobby/:gameStudioUrlName/:gameLobbyUrlName' },
    PlayTournament: { screen: () => PlayTournamentScreenWithAuthentication, path: 'fenrook-tournament' },
    PromotionalCalendar: { screen: () => PromotionalCalendarScreenWithAuthentication },
    Vault: { screen: () => VaultScreenWithAuthentication, path: 'vault' },
    Splash: { screen: () => SplashScreenWithAuthentication },
    BoosterPack: { screen: () => BoosterPackScreenWithAuthentication },
    ServiceContract: { screen: () => ServiceContractScreen },
  },
  { ...OUTSIDE_PAGE_OPTIONS, animation: 'slide_from_bottom', headerShown: false },
)
