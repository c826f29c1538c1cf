import { config } from '@/brands/config'
import type { IncomingLinks } from './incomingLinks.types'

const path = location.pathname + location.search

// The address contains a secret code of the bank that works only once. It is removed from the address and the history
// as soon as it has been read.
if (location.pathname.endsWith('/verifications/bankaccounts'))
  history.replaceState(history.state, '', location.pathname)

/** The path and query of the page stand for the same address of the brand's host. */
export const incomingLinks: IncomingLinks = {
  getInitialUrl: async () => (path === '/' ? null : `https://${config.HOSTNAME}${path}`),
  // Nobody hands an address to a page that runs. A test plays that by the event "link".
  onUrl(listener) {
    const handle = (event: Event) => listener((event as CustomEvent<string>).detail)
    addEventListener('link', handle)
    return () => removeEventListener('link', handle)
  },
}
