import { StyleSheet } from 'react-native-unistyles'
import { config } from '@/brands/config'
import { WebView } from '@/common/web-pages/WebView'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import type { AssetReferenceFragment } from '@/core/contentful/documents/shared'
import { isHttpsLink } from '@/core/links/addresses'
import { useAppLanguageStore } from '@/i18n/language/useAppLanguageStore'
import { useIdentityStore } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'
import { ContentAsset } from './ContentAsset'
import { ContentBlock } from './ContentBlock'
import { fillPlaceholders } from './fillPlaceholders'

/** The address of a page that editors embed, with what it asks to know of the player. */
function usePageAddress(address?: string | null) {
  const language = useAppLanguageStore(state => state.appLanguage)
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const user = useIdentityStore(state => state.user)
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn && !!address })
  // Anything else than a web page would run inside the app.
  if (!isHttpsLink(address)) return undefined

  const player = isLoggedIn && {
    user_id: startup?.userId,
    user_name: startup?.userName,
    promotions: startup?.allowedToReceivePromotions && !!startup.allowedToReceivePromotions.isAllowed,
    nickname: user?.nickname,
    email: user?.email,
    name: user?.name,
    phone_number: user?.phone_number,
  }
  return fillPlaceholders(address.trim(), { language, ...player })
}

type AssetReferenceProps = { component: AssetReferenceFragment; embedded?: boolean }

/** A web page, a picture, or both. */
export function AssetReference({ component: { asset, iframeUrl, aspectRatioMobile }, embedded }: AssetReferenceProps) {
  const uri = usePageAddress(iframeUrl)
  if (!uri && !asset) return null
  return (
    <ContentBlock embedded={embedded}>
      {uri && (
        <WebView
          source={{ uri, headers: { referer: `https://${config.HOSTNAME}` } }}
          canFillScreen
          style={[styles.page, { aspectRatio: aspectRatioMobile || 16 / 9 }]}
        />
      )}
      {asset && <ContentAsset asset={asset} />}
    </ContentBlock>
  )
}

const styles = StyleSheet.create(({ radius }) => ({
  page: { flex: 0, flexBasis: 'auto', width: '100%', overflow: 'hidden', borderRadius: radius.md },
}))
