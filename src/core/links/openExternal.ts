import { Linking } from 'react-native'
import { createLogger } from '@/base/createLogger'
import { config } from '@/brands/config'
import { openInBrowser } from '@/platform/openInBrowser'
import { toLocal } from '@/platform/outside'
import { getDeepLinkPath, isHostnameLink, isHttpsLink, withScheme } from './addresses'

const logger = createLogger('🧭 Navigation')

const contentSchemes = /^(https?|mailto|tel|sms|geo|maps|comgooglemaps):/i
/** These run or read something on the device instead of leading somewhere. */
const unsafeSchemes = /^(javascript|vbscript|data|blob|file|content|intent|about):/i

/**
 * Android pages can name an app and a page to open without it in one "intent:" address. Such an address could start
 * anything, so only these two plain addresses are taken from it.
 */
function getPlainAddresses(address: string) {
  const [, target, options] = /^intent:(.*)#Intent;(.*)$/is.exec(address) ?? []
  if (options === undefined) return [address]
  const values = new URLSearchParams(options.replaceAll(';', '&'))
  const [scheme, fallback] = [values.get('scheme'), values.get('S.browser_fallback_url')]
  return [...(scheme ? [`${scheme}:${target}`] : []), ...(isHttpsLink(fallback) ? [fallback] : [])]
}

/** For this long an address is not opened again, as a second press may come before the system has covered the app. */
const REPEAT_MS = 1000
const last = { url: '', openedAt: -Infinity }

/** Pages of banks, payments and logins may also open other apps: their addresses come as "payment". */
type Source = 'content' | 'payment'

async function open(url: string, source: Source) {
  const isAllowed =
    source === 'payment' ? /^[a-z][a-z\d+.-]*:/i.test(url) && !unsafeSchemes.test(url) : contentSchemes.test(url)
  if (!isAllowed) return false
  if (url === last.url && performance.now() - last.openedAt < REPEAT_MS) return true
  Object.assign(last, { url, openedAt: performance.now() })
  try {
    const isOurs = isHostnameLink(url, config.HOSTNAME) || getDeepLinkPath(url) !== undefined
    const isOwnPage = source === 'content' && isHttpsLink(url) && isOurs
    await (isOwnPage ? openInBrowser(toLocal(url)) : Linking.openURL(toLocal(url)))
    return true
  } catch {
    last.url = ''
    // The rest of the address, which the system's own message repeats, may carry a token.
    logger.warn('Nothing on this device opens an address of the kind', url.split(':')[0])
    return false
  }
}

/** The only way out of the app: hands an address to the system. */
export async function openExternal(address: string, source: Source = 'content') {
  const given = source === 'content' ? withScheme(address) : address.trim()
  for (const url of getPlainAddresses(given)) if (await open(url, source)) return true
  return false
}
