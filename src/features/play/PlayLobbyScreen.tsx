import { type RouteProp, useRoute } from '@react-navigation/native'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import type { AppParamList } from '@/navigation/routes'
import { PlayLobbyWebview } from './PlayLobbyWebview'

export function PlayLobbyScreen() {
  const { gameStudioUrlName, gameLobbyUrlName } = useRoute<RouteProp<AppParamList, 'PlayLobby'>>().params
  const { close } = useOwnScreen()
  return <PlayLobbyWebview gameStudioUrlName={gameStudioUrlName} gameLobbyUrlName={gameLobbyUrlName} goBack={close} />
}
