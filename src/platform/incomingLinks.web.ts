import { config } from './config'
import type { IncomingLinks } from './incomingLinks.types'

const path = location.pathname + location.search

// The bank's code counts once and is nobody else's business: it leaves the address and the history as soon as it is read.
if (location.pathname.endsWith('/verifications/bankaccounts'))
  history.replaceState(history.state, '', location.pathname)

/** The path and query of the page stand for the same address of the brand's host. */
export const incomingLinks: IncomingLinks = {
  getInitialUrl: async () => (path === '/' ? null : `https://${config.HOSTNAME}${path}`),
  onUrl: () => () => {},
}
