import { config } from './config'
import type { IncomingLinks } from './incomingLinks.types'

const { pathname, search } = location

/** The path and query of the page stand for the same address of the brand's host. */
export const incomingLinks: IncomingLinks = {
  getInitialUrl: async () => (pathname === '/' ? null : `https://${config.HOSTNAME}${pathname}${search}`),
  onUrl: () => () => {},
}
