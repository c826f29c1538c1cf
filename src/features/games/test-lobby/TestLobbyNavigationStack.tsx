import { ComingScreen } from '@/common/ComingScreen'
import type { StackProps } from '@/core/screens/AppStack'

export type TestLobbyRoutes = { TestLobby: undefined }

export function TestLobbyNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="TestLobby" component={ComingScreen} options={{ title: '' }} />
    </Stack.Group>
  )
}
