import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { PlayLobbyWebview } from './PlayLobbyWebview'

export function PlayLobbyScreen() {
  const { gameStudioUrlName, gameLobbyUrlName } = useParams('PlayLobby')
  const { close } = useOwnScreen()
  return <PlayLobbyWebview gameStudioUrlName={gameStudioUrlName} gameLobbyUrlName={gameLobbyUrlName} goBack={close} />
}
