import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { config } from '@/brands/config'
import { WebView } from '@/common/web-pages/WebView'
import { useIsOnBreak } from '@/core/account/useAuthenticatedStartup'
import { navigationRef } from '@/core/links/navigationRef'
import { openExternal } from '@/core/links/openExternal'
import { useCloseWhen } from '@/core/screens/useCloseWhen'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { reportActivity } from '@/core/session/presence/playerActivity'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Header } from '@/design-system/atoms/Header'
import { IconButton } from '@/design-system/atoms/IconButton'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { SafeAreaView } from '@/platform/SafeAreaView'
import type { WebViewRequest } from '@/platform/WebView.types'
import { openOutside } from '../amount/openPayment'
import { createRedirectPage } from './createRedirectPage'
import { getPaymentPageStep } from './getPaymentPageStep'
import { updateOpenPayment } from './payments'
import { useTellPayments } from './useTellPayments'

const baseUrl = `https://${config.HOSTNAME}/`

/** By the deposit's id the back end tells how it ended; the provider may leave it out. Without one the address counts. */
function readReturn(address: string, depositId = '') {
  const query = new URLSearchParams(address.split(/[?#]/)[1])
  const depositSuccess = query.has('depositSuccess') ? query.get('depositSuccess') === 'true' : undefined
  return { depositId: query.get('depositId') || depositId, depositSuccess }
}

/** The payment provider's page, from the form that opens it to the address that ends it. */
export function DepositFormRedirectModal() {
  const { t } = useTranslation()
  const { forwardUrl, formParameters, depositId } = useParams('DepositFormRedirect')
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const tellPayments = useTellPayments()
  const [loadedUrl, setLoadedUrl] = useState<string>()
  const hasReturned = useRef(false)
  const source = { html: createRedirectPage(forwardUrl, formParameters), baseUrl }
  // The form's own page may go by the name of about:blank.
  const isProviderShown = !!loadedUrl && /^https?:/i.test(loadedUrl) && loadedUrl !== baseUrl
  useSystemBarsStyle({ hidden: true })
  // From the first touch on money may be on its way. Until then a break closes the page, as it does with games.
  const [isTouched, setIsTouched] = useState(false)
  useCloseWhen(useIsOnBreak() && !isTouched)

  const reportUnlessReturned = useEffectEvent(() => {
    if (depositId && !hasReturned.current) void tellPayments(depositId)
  })
  useEffect(() => navigation.addListener('beforeRemove', () => reportUnlessReturned()), [navigation])

  /** Android may end this app while the player pays in that of his bank. */
  async function openApp(address: string) {
    setIsTouched(true)
    if (await openExternal(address, 'payment')) updateOpenPayment(depositId, { isOutside: true })
  }

  function ask(request: WebViewRequest) {
    const step = getPaymentPageStep(request, source, !loadedUrl)
    if (step === 'openApp') void openApp(request.url)
    if (step === 'close') close()
    if (step === 'openBrowser') {
      close()
      void openOutside(request.url, depositId)
    }
    if (step === 'return') {
      hasReturned.current = true
      close()
      navigationRef.navigate('DepositStatus', readReturn(request.url, depositId))
    }
    return step === 'load'
  }

  return (
    <View style={styles.screen}>
      <Header>
        <IconButton
          source={IconSource.Close}
          accessibilityLabel={t('common.controls.close')}
          onPress={close}
          style={styles.close}
        />
      </Header>
      <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.page}>
        <WebView
          testID="payment"
          source={source}
          canOpenApps
          onActivity={() => {
            reportActivity()
            setIsTouched(true)
          }}
          onShouldStartLoad={ask}
          onExit={close}
          onLoadEnd={setLoadedUrl}
          onError={() => setLoadedUrl(forwardUrl)}
        />
        {!isProviderShown && (
          <View style={styles.cover}>
            <ActivityIndicator size="large" />
          </View>
        )}
      </SafeAreaView>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  screen: { flex: 1, backgroundColor: color.surface.root },
  close: { marginLeft: gridSize() },
  page: { flex: 1 },
  cover: { position: 'absolute', inset: 0, pointerEvents: 'none' },
}))
