import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { openExternal } from '@/core/links/openExternal'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconButton } from '@/design-system/atoms/IconButton'
import { rememberFocus } from '@/design-system/hooks/rememberFocus'
import { useAccessibilityFocus } from '@/design-system/hooks/useAccessibilityFocus'
import { IconSource } from '@/design-system/icons'
import { shieldPresses } from '@/design-system/PressShield'
import { useTranslation } from '@/i18n/useTranslation'
import { backButton } from '@/platform/backButton'
import { identityProvider } from '@/platform/identityProvider'
import { WebView } from '@/platform/WebView'
import type { WebViewRequest } from '@/platform/WebView.types'
import { Auth0ScreenHint } from './Auth0ScreenHint'
import { getBrowserConnection } from './connections'
import { type LoginPage, useAuthorizingStore, useEmbeddedLoginStore } from './useEmbeddedLoginStore'

/** A page that takes longer to come offers another try; it shows all the same if it still comes. */
const PATIENCE_MS = 15_000

type Props = { renderFailure: (reload: () => void) => ReactNode }

/** The identity provider's page over the app, while a login needs it. */
export function EmbeddedLoginPage({ renderFailure }: Props) {
  const page = useEmbeddedLoginStore(state => state.page)
  return page && <OpenPage key={page.url} {...page} renderFailure={renderFailure} />
}

function OpenPage({ url: firstUrl, finish, renderFailure }: LoginPage & Props) {
  const { t } = useTranslation()
  const insets = useSafeAreaInsets()
  const [attempt, setAttempt] = useState(1)
  const [status, setStatus] = useState<'loading' | 'failed' | 'shown'>('loading')
  const isSignUp = useAuthorizingStore(({ authorizing }) => authorizing?.screenHint === Auth0ScreenHint.Signup)
  const name = t(isSignUp ? 'common.auth.registerButton' : 'common.auth.logInButton')
  const [dialog, focusDialog] = useAccessibilityFocus<View>(name)

  // The cross lies where the button to log in was.
  useLayoutEffect(() => shieldPresses(), [])

  const greet = useEffectEvent(focusDialog)
  const close = useEffectEvent(() => finish())
  useEffect(() => {
    const returnFocus = rememberFocus()
    greet()
    const releaseBackButton = backButton.onPress(() => {
      close()
      return true
    })
    return () => {
      releaseBackButton()
      returnFocus()
    }
  }, [])

  useEffect(() => {
    if (status !== 'loading') return
    const timer = setTimeout(() => setStatus('failed'), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [status])

  /** Reads the result of the login from the address that the page asks for. Returns whether the page may open it. */
  function follow(url: string) {
    const connectionName = identityProvider.authorize && getBrowserConnection(url)
    if (connectionName) finish({ connectionName })
    else if (url.startsWith(identityProvider.redirectUri)) finish({ address: new URL(url) })
    else return true
    return false
  }
  function shouldStartLoad({ url, isTopFrame }: WebViewRequest) {
    if (!follow(url)) return false
    if (/^(https?|about):/i.test(url) || (!isTopFrame && /^(blob|data):/i.test(url))) return true
    // Some login services open an app of their own.
    void openExternal(url, 'payment')
    return false
  }
  function reload() {
    setAttempt(attempt + 1)
    setStatus('loading')
  }
  return (
    <View
      ref={dialog}
      role="dialog"
      aria-modal
      aria-label={name}
      style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
    >
      <View style={styles.header}>
        <IconButton
          source={IconSource.Close}
          accessibilityLabel={t('common.controls.close')}
          onPress={() => finish()}
        />
      </View>
      <View style={styles.content}>
        <WebView
          key={attempt}
          source={{ uri: firstUrl }}
          onShouldStartLoad={shouldStartLoad}
          onOpenWindow={url => void (follow(url) && openExternal(url))}
          onLoadEnd={url => {
            setStatus('shown')
            follow(url)
          }}
          onError={() => setStatus('failed')}
          onProcessGone={() => setStatus('failed')}
          testID="login-page"
        />
        {status !== 'shown' && (
          <View style={styles.cover}>{status === 'loading' ? <ActivityIndicator /> : renderFailure(reload)}</View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing }) => ({
  page: {
    position: 'absolute',
    inset: 0,
    backgroundColor: color.surface['main-primary'],
    _web: { outlineStyle: 'none' },
  },
  header: { alignItems: 'flex-end', padding: spacing.gridSize(1) },
  content: { flex: 1 },
  cover: { position: 'absolute', inset: 0, backgroundColor: color.surface['main-primary'] },
}))
