import { LAST_USED_AUTH0_CONNECTION } from '@/base/constants'
import { readStored } from '@/base/storage/AppStorage'
import { config } from '@/brands/config'
import { useAppLanguageStore } from '@/i18n/language/useAppLanguageStore'
import { getDeviceParameters } from '@/login/getDeviceParameters'
import { getPlatform } from '@/platform/getDeviceType'
import { getAppearance } from '@/theme/appearance'
import type { Auth0ScreenHint } from './Auth0ScreenHint'
import { isSocialConnection } from './connections'

/** What the identity provider's pages need to look and act like this brand on this device. */
export function getLoginParameters(screenHint: Auth0ScreenHint, connectionName: string): Record<string, string> {
  const lastConnection = readStored<string>(LAST_USED_AUTH0_CONNECTION)
  const lastUsedLogin = isSocialConnection(lastConnection) ? lastConnection : 'database'
  return {
    prompt: 'login',
    connection: connectionName,
    ui_locales: useAppLanguageStore.getState().appLanguage.toLowerCase(),
    contentfulTenant: config.CONTENTFUL_TAG,
    baseUrl: config.HOSTNAME,
    screen_hint: screenHint,
    themeMode: getAppearance(),
    ...getDeviceParameters(),
    ...(lastConnection && { lastUsedLogin }),
    platform: getPlatform(),
  }
}
