import { config } from './config'
import type { IncomingLinks } from './incomingLinks.types'

const path = location.pathname + location.search

/** The path and query of the page stand for the same address of the brand's host. */
export const incomingLinks: IncomingLinks = {
  getInitialUrl: async () => (path === '/' ? null : `https://${config.HOSTNAME}${path}`),
  onUrl: () => () => {},
}
