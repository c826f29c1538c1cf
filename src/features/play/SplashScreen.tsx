import { useFocusEffect } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { useUpdatePermissionPreferences } from '@/common/permissions/useUpdatePermissionPreferences'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { WebView } from '@/common/web-pages/WebView'
import { refreshAgain } from '@/core/reading/refreshAgain'
import { refreshMoney } from '@/core/reading/refreshes'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { findTextGroup, useTranslation } from '@/i18n/useTranslation'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { getGetSplashJwtTokenQueryKey, useGetSplashJwtTokenHook } from '@/store/api/splash-games'
import { getReason } from '@/store/helpers/getReason'
import { FeatureLockedScreen } from './FeatureLockedScreen'
import { FullScreen } from './FullScreen'
import { getPageSource } from './launchSource'
import { LaunchWait } from './LaunchWait'
import { closeScript, isCloseMessage } from './splashMessages'
import { useLaunch } from './useLaunch'
import { WebViewErrorState } from './WebViewErrorState'

const params = { splashGameType: 'Quiz' } as const

export const SplashScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <SplashScreen />
  </UserAuthenticationWrapper>
)

/** A quiz on a page that asks the app to close it. */
function SplashScreen() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { close } = useOwnScreen()
  const launch = useGetSplashJwtTokenHook()
  const [splashQuizName = ''] = usePromotionNames(['SplashQuizName'])
  const { splashOptIn, isNotAllowed, isKnown, ...optIns } = useOptInPreferences()
  const { togglePreference, isPending } = useUpdatePermissionPreferences()
  const isLocked = !!splashOptIn && !splashOptIn.accepted
  const goBack = () => void close()
  useSystemBarsStyle({ hidden: true })
  useFocusEffect(useCallback(() => () => void refreshAgain(() => refreshMoney(client)), [client]))

  const { page, failure, refetch, view } = useLaunch({
    queryKey: getGetSplashJwtTokenQueryKey(params),
    enabled: isKnown && !isLocked && !isPending,
    launch: async request => getPageSource((await launch(params, request)).url),
  })
  // Only refusals that the app has words for.
  const refusal = findTextGroup('promo.splash.splashBadRequestType', getReason(failure?.error))

  if (isNotAllowed || refusal) {
    const key = isNotAllowed || !refusal ? 'promo.splash.notAllowed' : refusal
    return (
      <FullScreen>
        <ErrorStateActions
          header={t(`${key}.title`, { splashQuizName })}
          informationText={t(`${key}.description`, { splashQuizName })}
          goBack={goBack}
        />
      </FullScreen>
    )
  }
  if (isKnown && splashOptIn && isLocked)
    return (
      <FullScreen edges={['top']}>
        <FeatureLockedScreen permissionPreference={splashOptIn} togglePreference={togglePreference} />
      </FullScreen>
    )
  if (optIns.isError) return <WebViewErrorState keyPrefix="promo.splash" refetch={optIns.refetch} goBack={goBack} />
  if (failure) return <WebViewErrorState keyPrefix="promo.splash" refetch={refetch} goBack={goBack} />
  if (!page) return <LaunchWait goBack={goBack} />
  return (
    <SafeAreaView style={styles.screen}>
      <WebView
        testID="splash"
        source={page}
        {...view}
        injectedJavaScript={closeScript}
        onMessage={message => isCloseMessage(message) && goBack()}
      />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  screen: { flex: 1, backgroundColor: color.surface['dark-constant'] },
}))
