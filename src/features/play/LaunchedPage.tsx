import { useFocusEffect } from '@react-navigation/native'
import { type QueryClient, type QueryKey, useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import type { ColorValue } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { WebView } from '@/common/web-pages/WebView'
import { refreshAgain } from '@/core/reading/refreshAgain'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { CloseWebViewIconButton } from './CloseWebViewIconButton'
import { getPageSource } from './launchSource'
import { LaunchWait } from './LaunchWait'
import { PromotionalClientErrorState } from './PromotionalClientErrorState'
import { useLaunch } from './useLaunch'
import { WebViewErrorState } from './WebViewErrorState'

type LaunchedPageProps = {
  /** The page's texts. */
  keyPrefix: 'promo.boosterPack' | 'promo.promotionalCalendar' | 'promo.vault' | 'promo.tournaments.playTournament'
  queryKey: QueryKey
  launch: (request: { signal: AbortSignal }) => Promise<{ url?: string }>
  enabled?: boolean
  /** What the page may have changed; it must be the same function each time. */
  refresh: (client: QueryClient) => unknown
  background?: ColorValue
  goBack: () => void
}

/** A page that the back end opens for the player, such as the vault, with the way out above it. */
export function LaunchedPage({ keyPrefix, queryKey, launch, enabled, refresh, background, goBack }: LaunchedPageProps) {
  const client = useQueryClient()
  useSystemBarsStyle({ hidden: true })
  useFocusEffect(useCallback(() => () => void refreshAgain(async () => refresh(client)), [client, refresh]))

  const { page, failure, refetch, view } = useLaunch({
    queryKey,
    enabled,
    launch: async request => getPageSource((await launch(request)).url),
  })

  if (failure && (keyPrefix === 'promo.boosterPack' || keyPrefix === 'promo.promotionalCalendar'))
    return <PromotionalClientErrorState keyPrefix={keyPrefix} error={failure.error} refetch={refetch} goBack={goBack} />
  if (failure) return <WebViewErrorState keyPrefix={keyPrefix as 'promo.vault'} refetch={refetch} goBack={goBack} />
  if (!page) return <LaunchWait goBack={goBack} />
  return (
    <SafeAreaView style={[styles.screen, background !== undefined && { backgroundColor: background }]}>
      <WebView testID="launched-page" source={page} onExit={goBack} {...view} />
      <CloseWebViewIconButton keyPrefix={keyPrefix} goBack={goBack} />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  screen: { flex: 1, backgroundColor: color.surface['dark-constant'] },
}))
