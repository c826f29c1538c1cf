import type { StackProps } from '@/core/screens/AppStack'
import { translate } from '@/i18n/useTranslation'

export type TestLobbyRoutes = { TestLobby: undefined }

export function TestLobbyNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="TestLobby"
        getComponent={() => require('./TestLobbyScreen').TestLobbyScreenWithAuthentication}
        options={{ title: translate('testLobby.screenTitle') }}
      />
    </Stack.Group>
  )
}
