import { config } from '@/brands/config'
import { getPageRequestOutcome } from '@/common/web-pages/getPageRequestOutcome'
import { isHostnameLink } from '@/core/links/addresses'
import type { WebViewRequest, WebViewSource } from '@/platform/WebView.types'

/**
 * - load: the payment goes on;
 * - return: the provider tells how it ended, by an address of the app;
 * - openBrowser: the payment goes on outside the app;
 * - close: the provider leads back to the brand without a result;
 * - openApp: the payment goes on in another app, such as the bank's;
 * - refuse: the address must not be opened.
 */
export type PaymentPageStep = 'load' | 'return' | 'openBrowser' | 'close' | 'openApp' | 'refuse'

const steps = { load: 'load', exit: 'close', handOver: 'openApp' } as const

/** What it means for the deposit that its payment page asks for an address. */
export function getPaymentPageStep(
  request: WebViewRequest,
  source: WebViewSource,
  isTextLoading: boolean,
): PaymentPageStep {
  const query = new URLSearchParams(request.url.split(/[?#]/)[1])
  if (!query.has('depositSuccess') && !query.has('depositId'))
    return steps[getPageRequestOutcome(request, source, isTextLoading)]
  if (!/^https:/i.test(request.url)) return 'refuse'
  return isHostnameLink(request.url, config.HOSTNAME) ? 'return' : 'openBrowser'
}
