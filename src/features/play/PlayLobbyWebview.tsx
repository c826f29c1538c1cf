import { StyleSheet } from 'react-native-unistyles'
import { WebView } from '@/common/web-pages/WebView'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { getLaunchGameLobbyQueryKey, useLaunchGameLobbyHook } from '@/store/api/game-lobby-launch'
import { CloseWebViewIconButton } from './CloseWebViewIconButton'
import { getLobbyBackground } from './getLobbyBackground'
import { getPageSource } from './launchSource'
import { LaunchWait } from './LaunchWait'
import { PlayedAlone } from './PlayedAlone'
import { PlayedWhileAllowed } from './PlayedWhileAllowed'
import { useLaunch } from './useLaunch'
import { useRefreshAfterPlay } from './useRefreshAfterPlay'
import { WebViewErrorState } from './WebViewErrorState'

type PlayLobbyWebviewProps = { gameStudioUrlName: string; gameLobbyUrlName: string; goBack: () => void }

/** A studio's own page from which the player picks a live table. */
export const PlayLobbyWebview = (props: PlayLobbyWebviewProps) => (
  <PlayedWhileAllowed>
    <PlayedAlone>
      <LiveTables {...props} />
    </PlayedAlone>
  </PlayedWhileAllowed>
)

function LiveTables({ gameStudioUrlName, gameLobbyUrlName, goBack }: PlayLobbyWebviewProps) {
  const { appLanguage } = useAppLanguage()
  const launchLobby = useLaunchGameLobbyHook()
  const request = { language: appLanguage }
  useRefreshAfterPlay()
  useSystemBarsStyle({ hidden: true })

  const {
    page: source,
    failure,
    refetch,
    view,
  } = useLaunch({
    queryKey: getLaunchGameLobbyQueryKey(gameStudioUrlName, gameLobbyUrlName, request),
    launch: async options =>
      getPageSource((await launchLobby(gameStudioUrlName, gameLobbyUrlName, request, options)).url),
  })

  if (failure) return <WebViewErrorState keyPrefix="games.playLobby" refetch={refetch} goBack={goBack} />
  if (!source) return <LaunchWait goBack={goBack} />
  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: getLobbyBackground(gameLobbyUrlName) }]}>
      <WebView testID="lobby" source={source} onExit={goBack} {...view} />
      <CloseWebViewIconButton keyPrefix="games.playLobby" goBack={goBack} />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
