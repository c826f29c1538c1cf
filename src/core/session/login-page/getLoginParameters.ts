import { LAST_USED_AUTH0_CONNECTION } from '@/core/base/constants'
import { useAppLanguageStore } from '@/core/base/language/useAppLanguageStore'
import { readStored } from '@/core/base/storage/AppStorage'
import { getAppearance } from '@/core/device/appearance'
import { config } from '@/platform/config'
import { getPlatform } from '@/store/helpers/getDeviceType'
import type { Auth0ScreenHint } from './Auth0ScreenHint'
import { isSocialConnection } from './connections'
import { getDeviceParameters } from './getDeviceParameters'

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
