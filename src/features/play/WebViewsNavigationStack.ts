import { capitalize } from '@/base/format/capitalize'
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

/** An address holds the name of a game or lobby in lower case, with hyphens. */
const toTitle = (urlName = '') => capitalize(urlName.replaceAll('-', ' '))

/** The full screens that show an outside page. Their titles are only heard. */
export const WebViewsNavigationStack = createScreens<WebViewsRoutes>(
  {
    PlayGame: {
      screen: () => PlayGameScreen,
      options: ({ route }) => ({ title: toTitle(route.params?.gameUrlName) }),
      path: 'game/:studioUrlName/:gameUrlName/:mode?',
    },
    PlayLobby: {
      screen: () => PlayLobbyScreenWithAuthentication,
      options: ({ route }) => ({ title: toTitle(route.params?.gameLobbyUrlName) }),
      path: 'lobby/:gameStudioUrlName/:gameLobbyUrlName',
    },
    PlayTournament: {
      screen: () => PlayTournamentScreenWithAuthentication,
      title: 'promoCalendar.tournamentsSectionTitle',
      path: 'fenrook-tournament',
    },
    PromotionalCalendar: {
      screen: () => PromotionalCalendarScreenWithAuthentication,
      title: 'profile.promotionsSubtitle',
    },
    Vault: {
      screen: () => VaultScreenWithAuthentication,
      title: 'profile.promotions.permissions.moneyVaultOptIn.title',
      path: 'vault',
    },
    Splash: { screen: () => SplashScreenWithAuthentication, title: 'profile.promotionsSubtitle' },
    BoosterPack: { screen: () => BoosterPackScreenWithAuthentication, title: 'profile.promotionsSubtitle' },
    ServiceContract: { screen: () => ServiceContractScreen, title: 'profile.settings.serviceContractsItemTitle' },
  },
  { ...OUTSIDE_PAGE_OPTIONS, animation: 'slide_from_bottom', headerShown: false },
)
