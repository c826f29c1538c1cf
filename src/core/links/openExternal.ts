import { Linking } from 'react-native'
import { createLogger } from '@/core/base/createLogger'
import { toLocal } from '@/platform/outside'

const logger = createLogger('🧭 Navigation')

const contentSchemes = /^(https?|mailto|tel|sms|geo|maps|comgooglemaps):/i
/** These run or read something on the device instead of leading somewhere. */
const unsafeSchemes = /^(javascript|vbscript|data|blob|file|content|intent|about):/i

/** Until the system has covered the app, a second press may open an address again. */
const REPEAT_MS = 1000
const last = { url: '', openedAt: -Infinity }

/**
 * The only way out of the app: hands an address to the system. Bank and payment
 * pages may also open other apps, so their addresses come as "payment".
 */
export async function openExternal(address: string, source: 'content' | 'payment' = 'content') {
  const url = address.trim()
  const isAllowed =
    source === 'payment' ? /^[a-z][a-z\d+.-]*:/i.test(url) && !unsafeSchemes.test(url) : contentSchemes.test(url)
  if (!isAllowed) return false
  if (url === last.url && performance.now() - last.openedAt < REPEAT_MS) return true
  Object.assign(last, { url, openedAt: performance.now() })
  try {
    await Linking.openURL(toLocal(url))
    return true
  } catch (error) {
    logger.warn('Nothing on this device opens the address', (error as Error).message)
    return false
  }
}
