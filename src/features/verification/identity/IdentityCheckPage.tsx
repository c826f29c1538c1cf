import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { isSameSite } from '@/core/links/addresses'
import { openExternal } from '@/core/links/openExternal'
import { reportActivity } from '@/core/session/presence/playerActivity'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { WebView } from '@/platform/WebView'
import type { WebViewProps, WebViewSource } from '@/platform/WebView.types'

type IdentityCheckPageProps = Pick<WebViewProps, 'injectedJavaScriptBeforeContentLoaded'> & {
  source: WebViewSource
  onMessage: (text: string) => void
}

/**
 * A provider's page that scans documents. Whatever the view shows may use the camera, so the page stays on its own
 * site: other addresses open outside, where the browser asks. Only the page's own messages count.
 */
export function IdentityCheckPage({ source, onMessage, ...props }: IdentityCheckPageProps) {
  const [isLost, setIsLost] = useState(false)
  const address = 'uri' in source ? source.uri : source.baseUrl
  if (isLost) return <ErrorStateActions reload={() => setIsLost(false)} />
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.page}>
      <WebView
        {...props}
        testID="identity-check"
        source={source}
        canUseCamera
        canFillScreen
        onActivity={reportActivity}
        onError={() => setIsLost(true)}
        onProcessGone={() => setIsLost(true)}
        onMessage={(text, sender) => isSameSite(sender, address) && onMessage(text)}
        onOpenWindow={url => void openExternal(url)}
        // `onShouldStartLoad` is not called if the page posts a form to another site, so that is noticed here.
        onLoadStart={url => /^https?:/i.test(url) && !isSameSite(url, address) && setIsLost(true)}
        onShouldStartLoad={({ url, isTopFrame }) => {
          if (!isTopFrame || isSameSite(url, address) || url === 'about:blank') return true
          void openExternal(url)
          return false
        }}
      />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
