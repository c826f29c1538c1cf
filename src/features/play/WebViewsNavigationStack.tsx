import type { AppStack } from '@/core/screens/AppStack'

/** The full screens that show an outside page. */
export function WebViewsNavigationStack({ RootStack }: { RootStack: AppStack }) {
  'use no memo'
  return (
    <RootStack.Group key="webViews" screenOptions={{ animation: 'slide_from_bottom', headerShown: false }}>
      <RootStack.Screen name="PlayGame" getComponent={() => require('./PlayGameScreen').PlayGameScreen} />
      <RootStack.Screen name="PlayLobby" getComponent={() => require('./PlayLobbyScreen').PlayLobbyScreen} />
    </RootStack.Group>
  )
}
