import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { PlayLobbyWebview } from './PlayLobbyWebview'

export function PlayLobbyScreenWithAuthentication() {
  const { gameStudioUrlName, gameLobbyUrlName } = useParams('PlayLobby')
  const { close } = useOwnScreen()
  return (
    <UserAuthenticationWrapper>
      <PlayLobbyWebview gameStudioUrlName={gameStudioUrlName} gameLobbyUrlName={gameLobbyUrlName} goBack={close} />
    </UserAuthenticationWrapper>
  )
}
