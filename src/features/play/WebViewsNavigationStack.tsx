import type { StackProps } from '@/core/screens/AppStack'
import { OUTSIDE_PAGE_OPTIONS } from '@/core/screens/screenOptions'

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
export function WebViewsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={{ ...OUTSIDE_PAGE_OPTIONS, animation: 'slide_from_bottom', headerShown: false }}>
      <Stack.Screen name="PlayGame" getComponent={() => require('./PlayGameScreen').PlayGameScreen} />
      <Stack.Screen
        name="PlayLobby"
        getComponent={() => require('./PlayLobbyScreen').PlayLobbyScreenWithAuthentication}
      />
      <Stack.Screen
        name="PlayTournament"
        getComponent={() => require('./PlayTournamentScreen').PlayTournamentScreenWithAuthentication}
      />
      <Stack.Screen
        name="PromotionalCalendar"
        getComponent={() => require('./PromotionScreens').PromotionalCalendarScreenWithAuthentication}
      />
      <Stack.Screen name="Vault" getComponent={() => require('./PromotionScreens').VaultScreenWithAuthentication} />
      <Stack.Screen name="Splash" getComponent={() => require('./SplashScreen').SplashScreenWithAuthentication} />
      <Stack.Screen
        name="BoosterPack"
        getComponent={() => require('./PromotionScreens').BoosterPackScreenWithAuthentication}
      />
      <Stack.Screen
        name="ServiceContract"
        getComponent={() => require('./ServiceContractScreen').ServiceContractScreen}
      />
    </Stack.Group>
  )
}
