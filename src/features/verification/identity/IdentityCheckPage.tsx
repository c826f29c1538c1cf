import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { openExternal } from '@/core/links/openExternal'
import { reportActivity } from '@/core/session/playerActivity'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { WebView } from '@/platform/WebView'
import type { WebViewProps, WebViewSource } from '@/platform/WebView.types'

type IdentityCheckPageProps = Pick<WebViewProps, 'injectedJavaScriptBeforeContentLoaded'> & {
  source: WebViewSource
  onMessage: (text: string) => void
}

const getOrigin = (address = '') => (URL.canParse(address) ? new URL(address).origin : undefined)

/**
 * A provider's page that scans documents. The web view lets its page use the camera without asking, so the page stays
 * on its own host: other addresses open outside, where the system asks. Only the page's own messages count.
 */
export function IdentityCheckPage({ source, onMessage, ...props }: IdentityCheckPageProps) {
  const [isLost, setIsLost] = useState(false)
  const origin = getOrigin('uri' in source ? source.uri : source.baseUrl)
  if (isLost) return <ErrorStateActions reload={() => setIsLost(false)} />
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.page}>
      <WebView
        {...props}
        testID="identity-check"
        source={source}
        onTouch={reportActivity}
        onError={() => setIsLost(true)}
        onProcessGone={() => setIsLost(true)}
        onMessage={(text, sender) => getOrigin(sender) === origin && onMessage(text)}
        onOpenWindow={url => void openExternal(url)}
        onShouldStartLoad={({ url, isTopFrame }) => {
          // Android asks only for the top frame, and then leaves the flag out.
          if (isTopFrame === false || getOrigin(url) === origin || url === 'about:blank') return true
          void openExternal(url)
          return false
        }}
      />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
