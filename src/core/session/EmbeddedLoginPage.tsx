import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconButton } from '@/design-system/atoms/IconButton'
import { useAccessibilityFocus } from '@/design-system/hooks/useAccessibilityFocus'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { backButton } from '@/platform/backButton'
import { identityProvider } from '@/platform/identityProvider'
import { WebView } from '@/platform/WebView'
import { useEmbeddedLoginStore } from './useEmbeddedLoginStore'

/** The identity provider's page over the app, while a login needs it. */
export function EmbeddedLoginPage() {
  const { t } = useTranslation()
  const insets = useSafeAreaInsets()
  const page = useEmbeddedLoginStore(state => state.page)
  const [loadedPage, setLoadedPage] = useState<typeof page>()
  const [dialog, focusDialog] = useAccessibilityFocus<View>()

  const greet = useEffectEvent(focusDialog)
  useEffect(() => {
    if (!page) return
    greet()
    return backButton.onPress(() => {
      page.finish()
      return true
    })
  }, [page])
  if (!page) return null

  /** Takes the page's answer from the address that it leaves for. */
  function follow(url: string) {
    if (!url.startsWith(identityProvider.redirectUri)) return /^https?:/.test(url)
    page?.finish(new URL(url))
    return false
  }
  return (
    <View
      ref={dialog}
      role="dialog"
      aria-modal
      aria-label={t('common.auth.logInButton')}
      style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
    >
      <View style={styles.header}>
        <IconButton
          source={IconSource.Close}
          accessibilityLabel={t('common.controls.close')}
          onPress={() => page.finish()}
        />
      </View>
      <WebView
        source={{ uri: page.url }}
        onShouldStartLoad={({ url }) => follow(url)}
        onLoadEnd={url => {
          setLoadedPage(page)
          follow(url)
        }}
        testID="login-page"
      />
      {loadedPage !== page && <ActivityIndicator style={styles.loading} />}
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
  loading: { position: 'absolute', inset: 0, pointerEvents: 'none' },
}))
