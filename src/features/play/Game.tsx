import type { ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { WebView } from '@/common/web-pages/WebView'
import { useRefetchOnWindowFocus } from '@/core/reading/useRefetchOnWindowFocus'
import { Image } from '@/design-system/atoms/Image'
import type { PlayGameParams } from '@/features/play/WebViewsNavigationStack'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { SafeAreaView } from '@/platform/SafeAreaView'
import {
  getLaunchGameCashQueryKey,
  getLaunchGameDemoQueryKey,
  useLaunchGameCashHook,
  useLaunchGameDemoHook,
} from '@/store/api/games'
import { getGameSource, getLaunchRequest } from './launchSource'
import { LaunchWait } from './LaunchWait'
import { GameMenuWidget } from './menu/GameMenuWidget'
import { PlayGameErrorState } from './PlayGameErrorState'
import { useLaunch } from './useLaunch'

/** After this long away the game's own session may have ended. */
const MAX_TIME_AWAY = 120_000

type GameProps = PlayGameParams & {
  goBack: () => void
  /** The bar that the licence wants above a running game. */
  children?: ReactNode
}

/** Starts a game and shows its page. */
export function Game({ goBack, children, ...params }: GameProps) {
  const { appLanguage } = useAppLanguage()
  const { width, height } = useWindowDimensions()
  const launchDemo = useLaunchGameDemoHook()
  const launchCash = useLaunchGameCashHook()
  const isDemo = params.mode === 'demo'
  const request = getLaunchRequest(params, appLanguage)

  const { page, isPageOutdated, failure, refetch, view } = useLaunch({
    queryKey: isDemo ? getLaunchGameDemoQueryKey(request) : getLaunchGameCashQueryKey(request),
    async launch(options) {
      const answer = await (isDemo ? launchDemo : launchCash)(request, options)
      const source = getGameSource(answer)
      return source && { source, background: answer.images?.background }
    },
    refetchOnWindowFocus: useRefetchOnWindowFocus(MAX_TIME_AWAY),
  })

  const wasRunning = view.isRelaunched
  if (failure)
    return <PlayGameErrorState error={failure.error} wasRunning={wasRunning} refetch={refetch} goBack={goBack} />
  if (!page) return <LaunchWait goBack={goBack} />
  return (
    <View style={styles.screen}>
      {page.background && (
        <Image source={{ uri: page.background }} width={width} height={height} style={styles.background} />
      )}
      <SafeAreaView style={styles.safeArea} importantForAccessibility={isPageOutdated ? 'no-hide-descendants' : 'auto'}>
        {children}
        {/* In a view of its own, as Android keeps the last page until the next one has come. */}
        <WebView key={JSON.stringify(page.source)} testID="game" source={page.source} onExit={goBack} {...view} />
        <GameMenuWidget />
      </SafeAreaView>
      {isPageOutdated && (
        <View style={StyleSheet.absoluteFill}>
          <LaunchWait goBack={goBack} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  screen: { flex: 1, backgroundColor: color.surface['dark-constant'] },
  background: { position: 'absolute' },
  safeArea: { flex: 1 },
}))
