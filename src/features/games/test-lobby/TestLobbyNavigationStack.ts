import { createScreens } from '@/core/screens/createScreens'
import { TestLobbyScreenWithAuthentication } from './TestLobbyScreen'

export type TestLobbyRoutes = { TestLobby: undefined }

export const TestLobbyNavigationStack = createScreens<TestLobbyRoutes>({
  TestLobby: { screen: () => TestLobbyScreenWithAuthentication, title: 'testLobby.screenTitle' },
})
