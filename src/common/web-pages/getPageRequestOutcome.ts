import { config } from '@/brands/config'
import { isHostnameLink } from '@/core/links/addresses'
import type { WebViewRequest, WebViewSource } from '@/platform/WebView.types'
import { isPrivateFooterUrl } from './isPrivateFooterUrl'

/**
 * - load: the page goes there inside the view;
 * - exit: the player is back in the app, at the place that the address names;
 * - handOver: the address is for another program of the device.
 */
export type PageRequestOutcome = 'load' | 'exit' | 'handOver'

/**
 * What happens with an address that a page in a web view asks for. Texts given by the app ask for their own base
 * address while they load.
 */
export function getPageRequestOutcome(
  { url, isTopFrame }: WebViewRequest,
  source: WebViewSource,
  isTextLoading: boolean,
): PageRequestOutcome {
  const isText = 'html' in source
  if (isText ? isTextLoading && (url === source.baseUrl || url === 'about:blank') : url === source.uri) return 'load'
  if (!/^https?:/i.test(url)) return !isTopFrame && /^(about|blob|data):/i.test(url) ? 'load' : 'handOver'
  if (!isHostnameLink(url, config.HOSTNAME) || (!isTopFrame && isBrandPart(url))) return 'load'
  return 'exit'
}

/** Pages of the brand that the sportsbook shows in frames of its own. */
const isBrandPart = (url: string) =>
  isPrivateFooterUrl(url) || /^\/[a-z]{2}\/altenar-banner\//i.test(new URL(url).pathname)
