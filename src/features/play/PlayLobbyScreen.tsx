import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { useLimitOverviewStore } from '@/core/preferences/useLimitOverviewStore'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useShowLimitOverview } from '@/features/responsible-gaming/sessions/useShowLimitOverview'
import { PlayLobbyWebview } from './PlayLobbyWebview'

export function PlayLobbyScreenWithAuthentication() {
  const { gameStudioUrlName, gameLobbyUrlName } = useParams('PlayLobby')
  const { close } = useOwnScreen()
  const lastShownContext = useLimitOverviewStore(state => state.lastShownContext)
  // A link can lead here right from the login, past the first screen, which shows the limits.
  useShowLimitOverview(lastShownContext ?? 'casino')

  return (
    <UserAuthenticationWrapper>
      <PlayLobbyWebview gameStudioUrlName={gameStudioUrlName} gameLobbyUrlName={gameLobbyUrlName} goBack={close} />
    </UserAuthenticationWrapper>
  )
}
